namespace Lantern.Graphs;

/// <summary>It also sets out, in the mirrored school, Roro's second shadow and then his music.</summary>
public sealed class ep8_room_beach : Season2RoomGraph
{
    protected override async Chain Start()
    {
        if (FlagBoolCheck("RORO_SHADE_DONE"))
            SetOutNextScene();
        RoomStartDone();
        PlaySound("AMB_MAP", loop: true);
        Nested<ep8_play_piano_waltz>().External_1();
    }

    protected override async Chain Exit()
    {
        StopSound("AMB_MAP", 1);
        Nested<ep8_stop_piano_waltz>().External_1();
        RoomExitDone();
    }

    void SetOutNextScene()
    {
        if (Once("RORO_SHADOW_2_SHOWN"))
        {
            EnableObject("INT_RORO_SHADOW_2");
        }
        else if (FlagBoolCheck("RORO_SHADE_2_DONE") && Once("MUSICSHEET_DONE"))
        {
            FadeColor(Color.Black);
            EnableObjects("INT_MUSICSHEET", "GFX_MUSICSHEET");
        }
    }
}
