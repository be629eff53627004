namespace Lantern.Rooms;

/// <summary>The guest room, never used until tonight: Rururi lies on the floor beside his packed suitcase.</summary>
public sealed class ep6_guestRoom : ManorRoom
{
    protected override void Build()
    {
        Indoors(Moods.Afterglow, Cover.Paper);
        Doorway<ep6_upCorridor>(260);
        // covers the whole way out; the half lies well clear of it
        Area("TRG_TO_INNROOM", 280, 560, new ep6_guestroom_trg_to_innRoom_Component()).TriggeredOnlyBy("Player").NotSaved().Hidden();
        Stand(1500, Bed()).Hotspot("INT_GUEST_BED");
        Hang(1100, 420, OpenSash()).Hotspot("INT_GUEST_WINDOW");
        var body = At(1250, 740, People.Rururi.Draw(Pose.Lying)).Flat();
        Over(1250, 750, 360, 110)
            .UsedFrom(1250, 790)
            .Hotspot("INT_MENTOR_GUESTROOM", new ep6_guestroom_dead_wright_inspect_Component { SENTENCE = "MENTOR_DEAD_INSPECT", DoLookAt = true })
            .Highlights(body);
        Over(1250, 750, 360, 110)
            .UsedFrom(1250, 790)
            .Hotspot("INT_MENTOR2_GUESTROOM", new ep6_guestroom_dead_wright_inspect_Component { SENTENCE = "MENTOR_DEAD_INSPECT_2", DoLookAt = true })
            .Highlights(body)
            .Hidden();
        var half = At(980, 760, Ep6Items.HalfMedal().Sized(.5f), "GFX_HALF2").Flat().UsedFrom(880, 770);
        half.Hotspot(
            "INT_HALF1",
            new ep6_guestroom_half1_react_Component
            {
                LookAt = half,
                Image = FullImage(Ep6Items.HalfMedal().Sized(4)),
                HALF1_PRECATCH = "HALF1_PRECATCH",
                HALF1_INCATCH = "HALF1_INCATCH",
            }
        );
        Luggage();
        Runs(new ep6_room_GuestRoom_Component { SpawnPoints = Spawns });
    }

    void Luggage()
    {
        var packed = Stand(760, Suitcase(), "SUITCASE");
        packed.Hotspot(new ep6_guestRoom_suitcase_react_Component { LookAt = packed });
        Stand(760, Suitcase(), "SUITCASE_EMPTY").Hidden().Hotspot();
        Group("PICTURE", Hang(760, 540, Items.Photograph().Sized(.5f), "GFX_PICTURE"));
    }
}
