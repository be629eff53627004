namespace Lantern.Rooms;

/// <summary>The cell of a man who keeps beetles.</summary>
public sealed class ep5_genericRoom : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Moss;
        Backlight(1300, 300, 1000);
        Floor(Ground.Slabs);
        Wall(Cover.Stone);
        ServiceDoor<ep5_gallery>(300);
        Hang(900, 400, Scratches()).Hotspot("INT_SEATING_PLAN");

        var man = Bystander(1500, 690, Ep5Cast.Collector, Facing.Left, Pose.Crouch, "SCN_INSECTS_PATIENT")
            .Keeps(new("patient_idle", .4f, Pose.Crouch), new("patient_talking", .4f, Pose.Kneeling));
        man.Talks(
            "ACT_INSECTS_PATIENT",
            "ep5_insects_patient",
            new ep5_genericroom_insectspatient_Component
            {
                rorschach_tx_1 = Blot(1),
                rorschach_tx_2 = Blot(2),
                rorschach_tx_3 = Blot(3),
                rorschach_tx_4 = Blot(4),
            },
            new ep5_insect_patient_dlg_random_phrase_Component()
        );
        man.AcceptsItems("CMB_INSECTS_PATIENT");

        // off the straight way from the door to the man
        for (var bug = 1; bug <= 4; bug++)
        {
            var x = 300 + bug * 260;
            var beetle = At(x, 810, Ep5Asylum.Beetle(), $"Bug_{bug}").Flat().NotSaved();
            beetle.With(new PolygonCollider { IsTrigger = true, Points = beetle.FromHere(Geometry.Box(x - 35, 788, x + 35, 832)) });
            beetle.With(new ep5_genericroom_bug_secret_trigger_Component());
            if (bug > 1)
                beetle.Hidden();
        }
        Runs(new ep5_room_genericRoom_Component { Spawn_Points = Spawns });
    }

    SceneObject Blot(int number) => FullImage(Ep5AsylumItems.Blot(number).Sized(7));
}
