namespace Lantern.Rooms;

/// <summary>Rururi's walled-up study: a desk under drifts of paper, four silhouettes, and a lever behind a shutter.</summary>
public sealed class ep6_closedRoom : ManorRoom
{
    protected override void Build()
    {
        Indoors(Moods.Claret, Cover.Panels);
        Doorway<ep6_upCorridor>(200);
        for (var officer = 0; officer < 4; officer++)
            Hang(480 + officer * 90, 380, Ep6Manor.Silhouette(officer, bird: officer > 0).Sized(.34f));
        Over(615, 390, 360, 130).Hotspot("INT_SILHOUETTES", new ep6_closedRoom_silhouettes2_Component());
        Spawn<ep6_silhouettes>(620, 680);
        Shutter();
        Stand(1620, Desk()).UsedFrom(1620, 660).Hotspot("INT_STUDY_DESK", new ep6_closedRoom_desk_inspect_Component());

        // the doctor, and his double, stand to the left of Rizadavu
        var figure = Bystander(1380, 700, Ep6Cast.rizadavuReading, name: "GFX_RIZADAVU_CLOSEDROOM").Speaks().UsedFrom(1200, 720);
        Group("RIZADAVU_CLOSEDROOM", figure, figure.Talks("ACT_RIZADAVU_CLOSEDROOM", "ep6_rizadavu_closedroom", new ep6_closedRoom_actor_rizadavu_Component()))
            .Hidden();
        var standIn = Double(
            1190,
            720,
            Regulars.Zizuvuraz,
            "GFX_FAKEZIZUVURAZ_CLOSEDROOM",
            Facing.Right,
            new Move("idle", .3f, Pose.Idle),
            new Move("hand", .6f, Pose.Idle, Pose.Reach)
        );
        Group("FAKEZIZUVURAZ_CLOSEDROOM", standIn);
        var beside = Point(1190, 720);
        Spawn<ep6_libraryConversation>(1190, 720);
        Runs(
            new ep6_room_closedRoom_Component
            {
                SpawnPoints = Spawns,
                zizuvuraz_Cts_SP = beside,
                fake_zizuvuraz = standIn,
                RP_Rizadavu = beside,
            }
        );
    }

    void Shutter()
    {
        Hang(960, 480, new Cut().Lift.Box(-70, 0, 140, 200, 6).Shade.Line(3, "0,0 0,200"), "INT_GO_SWITCH_CLOSED").Hotspot();
        var (shut, open) = (Ep6Manor.Lever(0).Sized(.45f), Ep6Manor.Lever(40).Sized(.45f));
        var lever = Lever(960, "GFX_CLOSEDROOM_SWITCH").States(("Closed", shut), ("Opening", shut), ("Open", open)).State("Opening", 1.2f, shut, open).Hidden();
        Over(960, 480, 130, 150).Hotspot("INT_GO_SWITCH", new ep6_closedRoom_switch_to_Component()).Highlights(lever).Hidden();
    }
}
