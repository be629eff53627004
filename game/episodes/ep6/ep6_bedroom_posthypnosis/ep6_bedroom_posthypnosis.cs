namespace Lantern.Rooms;

/// <summary>The same bedroom after the night: the bed empty, the soldiers put away, a book on the floor.</summary>
public sealed class ep6_bedroom_posthypnosis : ManorRoom
{
    protected override void Build()
    {
        Indoors(Moods.Moonlight, Cover.Stripes);
        Stand(1620, PanelDoor(open: true), "DOOR_BEDROOM_UPCORRIDOR").NotSaved().LeadsTo<ep6_upCorridor>().StandsOpen();
        Stand(430, FourPoster()).Hotspot("INT_EMPTY_BED");
        Stand(840, Chair());
        Hang(1250, 420, Cage());
        Hang(1250, 420, Ep6Manor.CoveredCage(white: true)).PickUp("INV_CLOTH2", "CLOTH2_TAKEN");
        var read = new ep6_room_bedroom_hypnosis_birdsbook_Component { walkmap = WalkMapObject, Image = FullImage(Items.Book().Sized(4)) };
        At(900, 760, Items.Book().Sized(.7f), "GFX_BIRDSBOOK").Flat().UsedFrom(1010, 770).Hotspot("INT_BIRDSBOOK", read);
        Obstacle("birdsbook_obs", "860,740 940,740 940,770 860,770");
        Runs(new ep6_room_bedroom_hypnosis_Component { Spawn_Point = Spawns[0], Walkmap = WalkMapObject });
    }
}
