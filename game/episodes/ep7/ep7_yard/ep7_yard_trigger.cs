/*
 * Startles the player once when the trigger area is entered, sends the dragon away and then lets
 * the interrupted errand go on.
 */
namespace Lantern.Graphs;

/// <summary>The dragon runs on to the mill.</summary>
public sealed class ep7_yard_trigger : Graph
{
    public ep7_yard_trigger() => OnTriggerOnce(Startle);

    async Chain Startle()
    {
        // Read before AbortMovement, so that stopping him cannot lose what GoOnTo needs at the
        // end.
        var errand = Errand;
        CutsceneStart();
        AbortMovement();
        await PlayCharacterAnimation("", Idle, Orientation.UpRight, backToIdle: true);
        await Delay(1);
        await SetAnimatorState("DragonLeaving", "Moving");
        FlagStringSet("DRAGON_LOCATION", "ep7_millExt");
        CutsceneEnd();
        GoOnTo(errand);
    }
}
