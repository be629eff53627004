namespace Lantern.Rooms;

/// <summary>Anna's bedroom: she sits on the bed with her back to the door, and her face is only in the mirror.</summary>
public sealed class ep8_bedroom : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Moonlight;
        Backlight(1200, 340, 1000, .8f);
        Floor();
        Wall(Cover.Paper);

        Doorway<ep8_corridor>(240);
        Spawn<ep8_m1Office>(900, 720);
        Stand(1180, IronBed());
        Stand(1660, Vanity()).Hotspot("INT_ANNAS_MIRROR");
        Stand(580, Suitcase()).Hotspot("INT_ANNAS_SUITCASE");

        var face = Hang(1660, 420, new Cut().Pale.Oval(0, 40, 28, 38).Shade.Oval(-11, 48, 6).Oval(11, 48, 6), "GFX_ANNA_FACE").NotSaved().Hidden();
        var look = Area("TRG_ANNA_LOOK", 1000, 520, new ep8_bedroom_trg_face_Component { ANNA_FACE = face });
        var anna = Bystander(1200, 640, Regulars.Anna, Facing.AwayRight, Pose.Seated with { Nod = 24 }, "INT_ANNA")
            .UsedFrom(1040, 670)
            .Hotspot(new ep8_bedroom_anna_inspect_Component { ANNA_HEAD = face, TRG_ANNA_LOOK = look });
        Group("ANNA", anna);

        // afterwards: her outline on the wall, and the disc where she sat
        Hang(1200, 470, People.Anna.Draw(Pose.Seated, away: true).Silhouette(.3f), "GFX_BEDROOMBG_POST_SHADOW").Hidden();
        Group("SLATE_DISC", Hang(1200, 540, Items.Disc(), "INT_SLATEDISC").PickUp("INV_SLATEDISC", "SLATEDISC_TAKEN")).Hidden();

        Point(240, 500).AudibleWithin().With(new QEV_vals_audiosource_Component());
        Runs(new ep8_room_bedroom_Component { SpawnPoints = Spawns });
    }
}
