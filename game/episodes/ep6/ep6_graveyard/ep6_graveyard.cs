namespace Lantern.Rooms;

/// <summary>Graves without names. The compass knows which of them is meant.</summary>
public sealed class ep6_graveyard : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Mist;
        Haze = .2f;
        Backlight(620, 250, 1300, .85f);
        Moon(620, 200, 70);
        Clouds(190, .74f, 3);
        Hill(.62f, "0,460 ~500,420 ~1100,470 ~1600,400 1920,440");
        Hang(1330, 616, Church(720)).Tone(.38f);
        Hang(250, 500, Tree(480, 5)).Tone(.52f);
        Fog(340, 620, .8f);
        Hang(960, 618, Fence(2900, 170)).Tone(.36f);
        Meadow();
        Fog(540, 740, .55f, 2);
        FloorMaterial = "FS_GRASS";

        (float X, float Y, Grave Kind)[] graves = [(380, 660, Grave.Cross), (690, 800, Grave.Stone), (930, 655, Grave.Stone), (1660, 790, Grave.Cross)];
        for (var i = 0; i < graves.Length; i++)
        {
            var grave = At(graves[i].X, graves[i].Y, Tomb(graves[i].Kind, 170));
            grave.Hotspot($"INT_GRAVE{i + 1}", Nameless());
            grave.AcceptsItems($"CMB_GRAVE{i + 1}", ("INV_COMPASS", "GRAVE_WRONG"));
        }
        var burial = At(1290, 690, Tomb(Grave.Stone, 160), "GFX_GRAVE");
        burial.Hotspot("INT_BURIAL", Nameless());
        burial.AcceptsItems("CMB_BURIAL");
        At(1290, 691, Tomb(Grave.Stone, 160).Fallen(), "INT_BURIAL2").Flat().Hidden().Hotspot();
        Hang(960, 1080, OpenGrave(), "graveyard_detail").FixedToCamera().Hidden();
        At(1800, 660, Tree(800, 9, -.35f));
        At(930, 656, Crow().Raised(172)).Flat();

        LeftEdge.LeadsTo<ep6_cliff>();
        Front(200, 1110, Bush(520, 6)).Size(1.5f);
        Runs(new ep6_room_graveyard_Component { SpawnPoints = Spawns });
    }

    static QEV_interactive_inspect_Component Nameless() => new() { SENTENCE = "GRAVE_DESC" };

    static Cut OpenGrave() =>
        new Cut()
            .Tone(-.2f)
            .Box(-980, -20, 1960, 1120)
            .Put(Rock(900, 300, 2), -620, 200)
            .Put(Rock(900, 340, 5), 640, 200)
            .Put(Casket(open: true), 0, 290)
            .Put(Ep6Items.HalfMedal(), -30, 480, 1.6f)
            .Lamp(0, 560, 420, .6f);
}
