namespace Lantern.Rooms;

/// <summary>The doctor's office, where the patients' belongings are kept.</summary>
public sealed class ep5_zizuvurazOffice : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Baize;
        Backlight(1100, 300, 1100);
        Floor();
        Wall(Cover.Panels, 130);
        Doorway<ep5_hall>(300);
        Stand(660, Bookcase()).Hotspot("INT_OFFICE_BOOKS");
        Hang(1100, 400, SashWindow());
        var desk = At(1100, 690, Desk(460));
        desk.On(-130, Ep5Asylum.Papers()).Hotspot("INT_OFFICE_STUBS");
        desk.On(130, Ep5AsylumItems.Medal().Sized(.7f)).PickUp("INV_MEDAL", "MEDAL_TAKEN");
        At(1600, 700, Sofa()).Hotspot("INT_OFFICE_COUCH");
        Runs(new ep5_room_zizuvurazOffice_Component { Spawn_Points = Spawns });
    }
}
