namespace Lantern.Rooms;

/// <summary>The same bedroom after the night: the sail is furled, and the moon looks in on an empty boat and a dropped book.</summary>
public sealed class ep6_bedroom_posthypnosis : Ep6BedroomSet
{
    protected override void Build()
    {
        BelowDecks(Moods.Moonlight, 800, 330);
        Becalmed();
        Timbers();
        Stand(1620, Ep6Cabins.Door(open: true), "DOOR_BEDROOM_UPCORRIDOR").NotSaved().LeadsTo<ep6_upCorridor>().StandsOpen();
        OnTheBed(Ep6Berth.Boat().Put(Ep6Berth.LaidUp())).UsedFrom(880, 770).Hotspot("INT_EMPTY_BED");
        At(930, 736, Stool()).Size(.9f);
        Mounted(1240, 440, Ep6Aviary.Cage(0).Sized(.85f));
        var cloth = Mounted(1240, 440, Ep6Aviary.Night().Sized(.85f), "GFX_CLOTH2").UsedFrom(1350, 724);
        cloth.Hotspot("INT_CLOTH2", new ep6_room_bedroom_hypnosis_cloth_Component { LookAt = cloth });
        var read = new ep6_room_bedroom_hypnosis_birdsbook_Component { walkmap = WalkMapObject, Image = FullImage(Ep6Berth.BirdBook().Sized(4)) };
        At(1080, 790, Ep6Berth.DroppedBook(), "GFX_BIRDSBOOK").Flat().UsedFrom(1200, 796).Hotspot("INT_BIRDSBOOK", read);
        Obstacle("birdsbook_obs", "1030,770 1130,770 1130,800 1030,800");
        Runs(new ep6_room_bedroom_hypnosis_Component { Spawn_Point = Spawns[0], Walkmap = WalkMapObject });
    }
}
