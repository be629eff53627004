namespace Lantern.Graphs;

public sealed class ep6_square_door_church_locked : Ep6SquareDoorGraph
{
    protected override async Chain Remark()
    {
        if (FlagBoolCheck("GUESTROOM_VISIT"))
        {
            await Delay(1);
            await Think("SQUARE_CHURCH_LOCKED_AGAIN");
            return;
        }
        await Think("SQUARE_CHURCH_LOCKED");
        if (Once("SQUARE_FIRST_TIME_KNOCK_CHURCH_DOOR"))
            FlagBoolSet("CHURCH_DOOR_KNOCKED", true);
    }
}
