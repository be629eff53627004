namespace Lantern.Rooms;

/// <summary>The study: what he knew, what he feared, and the way up.</summary>
partial class ep1_office
{
    protected override void Build()
    {
        Mood = Moods.Ember;
        Lit(640, 340, 1050, .8f);
        Floor();
        Wall(Cover.Paper, 150);
        Hang(300, 500, OpenSash(200, 320)).LeadsTo<ep1_bedroom>();
        Hang(640, 320, Clippings()).Size(1.35f).Hot("INT_NEWSPAPERS", new ep1_office_inspect_newspapers_Component());
        Stand(900, Bookcase(230, 430, 6));
        Stand(1130, Bookcase(200, 400, 8));
        Doorway<ep1_firstFloorCorridor>(1680, new ep1_door_office_firstfloorcorridor_open_Component());
        Tunnel("110,615 110,110 1810,110 1810,615", 3, 1.5f, .34f);

        // the way up
        var hatch = Hang(1390, 128, Trapdoor());
        Stand(1390, Ladder(640));
        hatch.Hot("INT_METAL_TRAPDOOR", new ep1_office_react_metal_trap_door_Component()).From(1390, 670);
        hatch.Takes("CMB_METAL_TRAPDOOR").From(1390, 670);

        // the desk, and what keeps its mouth shut beside it
        var desk = At(620, 715, Desk(380));
        desk.On(-120, TableLamp());
        desk.On(10, Note().Sized(1.3f)).Hot("INT_HAND_WRITTEN_NOTES", new ep1_office_inspect_hand_written_notes_Component());
        desk.On(130, Items.Hammer().Sized(.7f), "INT_HAMMER").Hot(new ep1_office_react_hammer_Component());
        At(880, 735, Basket()).Hot("INT_TORN_NOTES", new ep1_office_inspect_torn_notes_Component());
        var cabinet = At(1130, 690, Nightstand().Put(Nightstand(), 92));
        var lynx = cabinet.On(46, Lynx(), "gfx_lynx");
        lynx.Hot("INT_LYNX", new ep1_office_inspect_lynx_Component());
        lynx.Takes("CMB_LYNX");

        Front(150, 1110, Basket()).Size(2.6f);
        Front(1820, 1110, Armchair()).Size(1.8f).Flip();
        Plays(new ep1_room_Office_Component { SpawnPoints = Spawns });
    }
}
