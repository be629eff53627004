namespace Lantern.Rooms;

/// <summary>The guest room, never used until tonight: the window stands open on the moon, the muslin blows in, and Rururi lies in the light beside his suitcase.</summary>
public sealed class ep6_guestRoom : ManorCabin
{
    protected override void Build()
    {
        BelowDecks(Ep6CabinMoods.Ashore, 1380, 260);
        Moonlight();
        CabinDoor<ep6_upCorridor>(260);
        // covers the whole way out; the half lies well clear of it
        Area("TRG_TO_INNROOM", 280, 560, new ep6_guestroom_trg_to_innRoom_Component()).NotSaved().Hidden();
        At(1730, 730, IronBed(made: true, 340)).Flip().UsedFrom(1560, 800).Hotspot("INT_GUEST_BED");
        var crows = Mounted(
            1330,
            520,
            new Cut().Put(Ep6Berth.Playgoer(), -130).Put(Ep6Berth.Playgoer(), 10, size: 1.25f, flip: true).Put(Ep6Berth.Playgoer(), 130, size: .9f)
        );
        crows.Tone(.03f).UsedFrom(1110, 724).Hotspot("INT_GUEST_WINDOW");
        WalkBetween(160, 1760);
        var body = At(1180, 770, People.Rururi.Draw(Pose.Lying)).Flat();
        Obstacle("OBSTACLE_GUESTROOM_BODY", "950,740 1370,740 1370,804 950,804");
        Over(1190, 780, 360, 110)
            .UsedFrom(1400, 790)
            .Hotspot("INT_MENTOR_GUESTROOM", new ep6_guestroom_dead_wright_inspect_Component { SENTENCE = "MENTOR_DEAD_INSPECT", DoLookAt = true })
            .RefusesOthers("NOTHING_IN_THE_BAG")
            .Highlights(body);
        Over(1190, 780, 360, 110)
            .UsedFrom(1400, 790)
            .Hotspot("INT_MENTOR2_GUESTROOM", new ep6_guestroom_dead_wright_inspect_Component { SENTENCE = "MENTOR_DEAD_INSPECT_2", DoLookAt = true })
            .RefusesOthers("NOTHING_IN_THE_BAG")
            .Highlights(body)
            .Hidden();
        var half = At(985, 796, Ep6TownItems.OtherHalf().Sized(.5f), "GFX_HALF2").Flat().UsedFrom(890, 806);
        half.Hotspot(
            "INT_HALF1",
            new ep6_guestroom_half1_react_Component
            {
                LookAt = half,
                Image = FullImage(Ep6TownItems.OtherHalf().Sized(4)),
                HALF1_PRECATCH = "HALF1_PRECATCH",
                HALF1_INCATCH = "HALF1_INCATCH",
            }
        );
        Luggage();
        Runs(new ep6_room_GuestRoom_Component { SpawnPoints = Spawns });
    }

    void Moonlight()
    {
        Planking(.26f, .62f);
        Decking(.56f);
        Murk(1150, 450, 1400, .8f);
        Mass(.62f, "1090,520 1570,520 1640,60 ~1330,20 1020,60", low: .9f);
        Paste(1400, 300, new Cut().Oval(0, 0, 150), 1);
        Mass(.7f, "1078,440 1582,440 1570,520 1090,520", low: .6f);
        Ray("1090,520 1570,520 1440,704 760,704", .24f, .14f);
        Ray("760,704 1440,704 1380,850 440,850", .55f, .2f);
        Mass(.14f, "1000,730 1400,730 1420,800 950,800");
        Paste(1330, 520, Ep6Berth.OpenCasement(), .03f);
        Cut[] gusts = [.. new float[] { 0, 7, 14, 20, 14, 7 }.Select(Ep6Berth.Muslin)];
        Mounted(1060, 50, gusts[0]).Tone(.3f).Loops("Idle", 1.8f, gusts);
        // wet footprints, from the door to where he lies
        for (var step = 0; step < 9; step++)
            Paste(320 + step * 66, 730 + step * 4 + step % 2 * 14, new Cut().Oval(0, 0, 13, 4).Oval(17, 1, 4, 3), .16f);
    }

    void Luggage()
    {
        var packed = Stand(760, Ep6Berth.Valise(), "SUITCASE").UsedFrom(640, 724);
        packed.Hotspot(new ep6_guestRoom_suitcase_react_Component { LookAt = packed });
        Stand(760, Ep6Berth.Valise(open: true), "SUITCASE_EMPTY").UsedFrom(640, 724).Hidden().Hotspot();
        Group("PICTURE", Hang(800, 626, Ep6TownItems.ShipsCompany().Sized(.5f), "GFX_PICTURE"));
    }
}
