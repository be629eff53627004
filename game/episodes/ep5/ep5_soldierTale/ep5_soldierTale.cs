namespace Lantern.Rooms;

/// <summary>The sergeant's memory: four small men on a black ridge under a burning sky, marching from the guns, past their own markers, towards a lit train.</summary>
public sealed class ep5_soldierTale : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Width = 3800;
        Mood = new(0x070508, 0x2C1420, 0xB8432C, 0xFFD9A0, 0xC23A25, 0xFFD27A);
        Depth(back: 720, far: .6f, near: .68f, tone: .04f);
        Glare = 0;
        Sky();
        Ridge();
        FloorMaterial = "FS_GRASS";
        Walk = "40,722 3760,722 3760,835 40,835";
        Spawn<ep5_recreationWard>(130, 770);
        var officer = At(740, 700, Ep5Inmates.Officer.Draw(Pose.Reach with { NearHand = new(128, 40), Mouth = 1 }), "Officer").AudibleWithin();
        officer.UsedFrom(600, 770).Hotspot("INT_TALE_OFFICER");

        // all areas span the whole depth, in this order
        Words(520, 230, "TALE_ORDER");
        Beat(900, "", "FX_TALE_BEAT", officer);
        // higher than the one before, which is still there and moves along with the view
        Words(1300, 140, "TALE_FIRST");
        Words(2000, 230, "TALE_SECOND");
        // from a place of its own: the first beat still fades where it was, and would take the second along
        Beat(2300, "FX_TALE_BEAT", "FX_TALE_BEAT_2", Point(740, 700).AudibleWithin());
        Words(2700, 215, "TALE_THIRD");
        Area("TRG_TALE_END", 3200, 100, new ep5_soldierTale_trigger_cts_final_Component { Way_Point = Point(3450, 775), Stop_Audio = "FX_TALE_BEAT_2" });

        ScreenText("title_text", 960, 500).NotSaved();
        Runs(
            new ep5_room_soldierTale_Component
            {
                Spawn_Points = Spawns,
                ep5_walkingSoldier2 = Point(420, 730),
                ep5_walkingSoldier3 = Point(560, 820),
                ep5_walkingSoldier4 = Point(960, 736),
                Way_Point2 = Point(3600, 730),
                Way_Point3 = Point(3640, 820),
                Way_Point4 = Point(3700, 745),
            }
        );
    }

    void Sky()
    {
        Heavens(1250, 640, .24f, .9f, stars: 60);
        Paste(1250, 520, new Cut().Tone(1).Oval(0, 0, 230), 1);
        Clouds(430, .62f, 4, 8);
        Billows(.44f, "-60,700 -60,-40 760,-40 700,90 520,170 470,330 300,420 260,700", low: .74f, puff: 50);
        Billows(.24f, "-60,700 -60,-40 380,-40 330,130 190,240 150,420 60,700", low: .6f, puff: 40);
        Parallax(.2f);
        Hill(.7f, "0,620 ~500,590 ~1100,640 ~1700,610 ~2300,660 3800,640");
        Paste(2020, 670, Ep5Front.Viaduct(9), .5f);
        Mass(.5f, "1640,700 ~1800,610 ~1900,510 1976,486 1976,700", low: .66f);
        Paste(2640, 488, Ep5Front.LeaveTrain(), .34f);
        foreach (var x in new[] { 420, 560, 900, 1020, 1480, 1700 })
            Paste(x, 650, Ep5Front.Stump(90 + x % 70), .56f);
        Fog(600, 740, .6f);
        Parallax(.5f);
    }

    void Ridge()
    {
        Mass(.56f, "-9,690 ~200,716 ~520,712 ~700,694 ~900,718 ~1500,722 ~1900,706 ~2400,722 ~3000,714 3809,724 3809,900 -9,900", low: .3f);
        Mass(.03f, "-9,790 ~300,826 ~700,806 ~1200,836 ~1700,808 ~2300,836 ~2900,812 3809,830 3809,1090 -9,1090");
        Paste(480, 716, Ep5Front.Gun(), .12f, 1.15f);
        Paste(1050, 722, Ep5Front.Wire(4), .14f, .9f);
        Paste(1800, 716, Ep5Front.Stump(620).Leaning(.12f), .06f);
        Paste(2640, 722, Ep5Front.Wire(3), .14f, .9f);
        for (var i = 0; i < 3; i++)
            Paste(2150 + i * 110, 722, Ep5Front.Marker().Leaning(i * .08f - .08f), .06f, .8f);
        foreach (var x in new[] { 1560, 1620, 1700, 1930, 1990, 2060, 2500 })
            Paste(x, 726, Crow(), .04f, .7f);
        foreach (var x in new[] { 100, 2200, 3900 })
            Front(x, 1030, Ep5Front.Wire(4)).Size(2.4f);
    }

    void Words(float x, float y, string text) =>
        Area(
                "TRG_" + text,
                x,
                80,
                new ep5_soldierTale_trigger_floatingText_Component { Text = text, FloatingTextBoxObject = Text(x + 300, y, 40, autohide: true) }
            )
            .NotSaved();

    void Beat(float x, string stop, string play, SceneObject source) =>
        Area(
            "",
            x,
            80,
            new ep5_soldierTale_trigger_audio_Component
            {
                Stop_Audio = stop,
                Play_Audio = play,
                Source = source,
            }
        );
}
