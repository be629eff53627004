namespace Lantern.Graphs;

/// <summary>The lighthouse is seen from here: dark, lit but still, or turning.</summary>
public sealed class ep7_room_ravine : Season2RoomGraph
{
    protected override void Arrange()
    {
        if (FlagBoolCheck("SPOTLIGHT_ON") && !FlagBoolCheck("MACHINERY_FIXED"))
        {
            _ = SetState("RAVINE_BACKGROUND", "SpotlightOn-norot");
            EnableObject("INT_DECO_LIGHTHOUSE_ON_NOROT");
            DisableObject("INT_DECO_LIGHTHOUSE");
        }
        if (FlagFirstTime("LIGHTHOUSE_WORKING", true, "_RAVINE"))
        {
            _ = SetState("RAVINE_BACKGROUND", "SpotlightOn");
            DisableObjects("INT_DECO_LIGHTHOUSE", "INT_DECO_LIGHTHOUSE_ON_NOROT");
            EnableObject("INT_DECO_LIGHTHOUSE_ON");
        }
    }

    protected override async Chain Start()
    {
        RoomStartDone();
        PlaySound("AMB_RAVINE", loop: true);
    }

    protected override Chain Exit() => ExitStopping(0.5f, "AMB_RAVINE");

    protected override async Chain Debug() => FlagBoolSet("SPOTLIGHT_ON", true);
}
