namespace Lantern.Rooms;

/// <summary>The bathroom: behind the curtain a gramophone and a doll sit in the tub.</summary>
public sealed class ep3_bathroom : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Mist;
        Backlight(1250, 330, 1100, .85f);
        Floor(Ground.Tiles);
        Wall(Cover.Plaster, 200);

        Doorway<ep3_firstFloorCorridor>(260);
        Stand(640, Mirror()).Hotspot("INT_BATHROOM_MIRROR");

        // both are drawn from the start; the curtain is written after them and covers them
        Hang(1150, 510, Gramophone(disc: true).Sized(.7f)).Hotspot("INT_GRAMOPHONE", new ep3_bathroom_gramophone_react_Component()).Hidden();
        var doll = Hang(1370, 510, Ep3House.BaldDoll());
        doll.Hotspot("INT_WIG", new ep3_bathroom_wig_react_Component()).Hidden();
        doll.Hotspot("INT_NO_WIG", new QEV_interactive_inspect_Component { SENTENCE = "DOLL_BALD_DESC" }).Hidden();
        Hang(1370, 510, Ep3Items.Wig().Raised(56), "gfx_Doll_Wig");
        Stand(1250, Washroom.Bathtub(), "gfx_Bathtub");
        Stand(1250, Ep3House.BathCurtain(1), "CourtainFinished").Hidden();
        Stand(1250, Ep3House.BathCurtain(0), "gfx_Courtain")
            .State("CourtainOpen", 2.2f, [.. Enumerable.Range(1, 12).Select(step => Ep3House.BathCurtain(step / 12f))])
            .UsedFrom(1580, 650)
            .Hotspot("INT_COURTAIN", new ep3_bathroom_courtain_react_Component());

        Runs(new ep3_room_bathroom_Component { Spawpoints = Spawns });
    }
}
