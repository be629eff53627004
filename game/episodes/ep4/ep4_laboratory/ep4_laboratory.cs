namespace Lantern.Rooms;

/// <summary>Two hundred cures rise like an organ in a lit apse, behind one black retort; on the way back, paper angels hang before them.</summary>
public sealed class ep4_laboratory : RoomScene
{
    const float DoorX = 1660;

    float aside;

    protected override void Build()
    {
        Mood = Ep4UpstairsMoods.Tincture;
        Depth(back: 680, far: .66f, near: .82f, vanishing: 900, tone: .08f);
        Backlight(900, 380, 1300, .1f);
        PictureGroup("background-lighted", () => Apse(Ep4UpstairsMoods.Tincture, .98f, Ep4Laboratory.Cures()));
        PictureGroup("background-angels", Angels).Hidden();
        Walk = "110,700 1810,700 1840,835 80,835";

        Stand(170, DoorAjar()).UsedFrom(200, 706).LeadsTo<ep4_firstFloorCorridorWest>().StandsOpen();
        Spot("600,110 1200,110 1330,400 1330,640 470,640 470,400").UsedFrom(1230, 710).Hotspot("INT_LABORATORY_BOTTLES");
        At(500, 740, Ep4Laboratory.CrowCage()).UsedFrom(620, 750).Hotspot("INT_LABORATORY_CAGE");
        At(900, 760, Ep4Laboratory.Still()).Tone(.03f).Within("750,400 970,420 990,620 750,620").UsedFrom(680, 770).Hotspot("INT_LABORATORY_RETORT");
        At(1020, 761, Items.Page().Sized(.8f).Raised(162), "INT_NOTE_LABORATORY")
            .Flat()
            .UsedFrom(1130, 770)
            .Hotspot(new ep4_laboratory_note_inspect_Component());

        Stand(DoorX, Ep4Laboratory.TowerStair(), "secret-door");
        Spot("1575,330 1745,330 1745,680 1575,680").LeadsTo<ep4_tower>().Hidden();
        Stand(DoorX, Ep4Laboratory.PaintedBookcase(), "secret-door-in").UsedFrom(1500, 710).Hotspot(Look("SECRET_DOOR_DESC"));
        var bookcase = Stand(DoorX, Ep4Laboratory.PaintedBookcase());
        Point(0, 0, "GFX_BOOKCASE")
            .State("StandsAside", 3600, [bookcase.Cue.Fades(_ => MakeWay() ? 1 : 0).Swings(DoorX + 92, _ => 1 - .96f * Easing.Between(aside, 0, 1.6f))]);
        Hang(DoorX, 306, Ep4Laboratory.RingMark(), "secret-door-out").UsedFrom(1500, 710).Hotspot(Look("RING_MARK_DESC")).Refuses(("INV_RING", "RING_ON_MARK"));

        Front(150, 1010, Bottles(300, 3), "foreground_laboratory").Size(2.4f);
        PictureGroup("angels-foreground", NearAngel)
            .OverPeople()
            .Within("1210,640 1250,600 1370,500 1490,600 1530,640 1420,780 1320,780")
            .UsedFrom(1560, 790)
            .Hidden()
            .Hotspot(Look("ANGELS_DESC"));

        // Not over a place of entry.
        Obstacle("NavObstacle_laboratory", "1310,790 1430,790 1430,840 1310,840").Hidden();
        Point(0, 0, "PlayerTintVaraza").With(new CharacterTint { CharacterName = "Varaza", Tint = new(1, .96f, .86f) });
        Point(0, 0, "PlayerTintVaraza2").With(new CharacterTint { CharacterName = "Varaza", Tint = new(.7f, .76f, 1) }).Hidden();

        Runs(new ep4_room_laboratory_Component { Spawpoints = Spawns });
    }

    /// <summary>The bookcase waits until whoever has the ring comes towards it.</summary>
    /// <returns>Whether it is still seen.</returns>
    bool MakeWay()
    {
        var isMoving = aside > 0 || GameManager.Instance.Logic?.PlayerCharacter.OrNull() is { } player && FromWorld(player.Object.Position).X > DoorX - 900;
        if (isMoving && aside == 0)
            GameManager.Instance.Audio.PlaySfx("FX_BASEMENT_SOUND");
        if (isMoving)
            aside += World.Current.Step;
        return aside < 1.6f;
    }

    static QEV_interactive_inspect_Component Look(string phrase) => new() { SENTENCE = phrase };

    void Apse(Mood mood, float light, Cut cures)
    {
        Mood = mood;
        Mass(.16f, "-9,-9 1929,-9 1929,680 -9,680", low: .4f, Cover.Tiles);
        Mass(.3f, "360,680 360,440 ~470,180 ~700,30 900,-20 ~1100,30 ~1330,180 1440,440 1440,680", low: light * .6f);
        Mass(light * .74f, "410,680 410,450 ~510,210 ~720,74 900,30 ~1080,74 ~1290,210 1390,450 1390,680", low: light);
        Paste(900, 470, cures, .14f, .94f);
        Paving(Ground.Slabs, "0,680 1920,680 1920,1080 0,1080", .4f, .2f);
        Ray("410,680 1390,680 1700,960 100,960", light * .7f, 0);
        Murk(900, 480, 1400, .7f);
        Gleam(DoorX - 110, 540, 760, 860, .85f);
    }

    static readonly Mood amongAngels = Moods.Frost;

    void NearAngel()
    {
        Mood = amongAngels;
        Paste(1370, 786, Ep4Laboratory.Angel(), .08f, .94f);
    }

    void Angels()
    {
        Apse(amongAngels, .56f, Ep4Laboratory.Cures().Silhouette(.1f));
        Ray("1580,330 1580,680 300,800 500,-9", .3f, 0);
        Stand(DoorX, Ep4Laboratory.TowerStair());
        foreach (var (x, y, size, tilt) in new[] { (1150, 300, .6f, -6), (340, 300, .7f, 7), (720, 420, 1.2f, -3), (1640, 250, .55f, 9) })
            Paste(x, y, new Cut().Put(Ep4Laboratory.Angel(), turn: tilt), .08f, size);
    }
}
