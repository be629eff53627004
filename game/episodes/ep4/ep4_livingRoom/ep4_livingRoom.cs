namespace Lantern.Rooms;

/// <summary>The living room under dust sheets, with a toy theatre and a glass door to the garden.</summary>
public sealed class ep4_livingRoom : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Dust;
        Backlight(1600, 330, 1300);
        Floor();
        Wall(Cover.Stripes, 150);
        Doorway<ep4_hall>(240);
        At(620, 680, Covered(360, 170)).Hotspot("INT_DUST_SHEETS");
        At(1000, 660, Table(200, 150)).On(0, Gramophone().Sized(.7f)).Hotspot("INT_SILENT_GRAMOPHONE");
        At(1300, 760, Drapes().Sized(.25f)).Hotspot("INT_TOY_THEATRE");
        Stand(1640, FrenchWindow(260, 520)).LeadsTo<ep4_backyard>().StandsOpen();
        Runs(new ep4_room_livingRoom_Component { Spawpoints = Spawns });
    }
}
