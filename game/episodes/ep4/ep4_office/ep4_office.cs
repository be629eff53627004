namespace Lantern.Rooms;

/// <summary>Rirevezer's office: a desk with a bill and a note on it, a playbill, and a fire that was laid and never lit.</summary>
public sealed class ep4_office : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Baize;
        Backlight(1000, 300, 1200);
        Floor();
        Wall(Cover.Paper, 150);
        Doorway<ep4_firstFloorCorridorEast>(240);
        Hang(600, 400, Clippings()).Hotspot("INT_PLAYBILL");

        var desk = At(1000, 720, Desk(440));
        desk.On(-120, Note().Sized(1.3f)).Hotspot("INT_BILL", new ep4_office_bill_inspect_Component());
        desk.On(120, Note().Sized(1.3f)).Hotspot("INT_NOTE_OFFICE", new ep4_office_note_inspect_Component());

        var fireplace = Stand(1560, Fireplace(lit: false));
        Stand(1560, Ep4Finds.BlackEnvelope().Sized(.7f), "scn_blackenvelope");
        Spot("1470,470 1650,470 1650,615 1470,615").Hotspot("INT_FIREPLACE_OFFICE", new ep4_office_fireplace_react_Component()).Highlights(fireplace);

        Hang(960, 760, Ep4Clocks.Bill(), "gfx_clockworkBill").FixedToCamera().Hidden().NotSaved();
        Runs(new ep4_room_office_Component { Spawpoints = Spawns });
    }
}
