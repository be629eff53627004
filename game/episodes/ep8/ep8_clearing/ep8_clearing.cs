namespace Lantern.Rooms;

/// <summary>A bone-white temple, one board thick, stands on its braces under the night, with Varaza's second shadow at its steps.</summary>
public sealed class ep8_clearing : ForestRoom
{
    protected override void Build()
    {
        SetStage(2500, Ep8Forest.Green);
        PaintNight();
        Hang(1650, 668, Ep8Temple.Front(), "GFX_CLEARING_BACKGROUND_WITH_TEMPLE").Size(1.47f).Tone(.95f);
        var bare = Ep8Rigging.Framing(780, 470).Put(Ep8Rigging.Brace(400, 130), 400).Put(Playhouse.Queue(4), 60, 470);
        Hang(1650, 668, bare, "GFX_CLEARING_BACKGROUND_WITHOUT_TEMPLE").Size(1.47f).Hidden();

        // two ways back, which lead to the scene dock once the shadow has been met
        Way(200, "DOOR_CLEARING_DFOREST2").LeadsTo<ep8_dForest2>().StandsOpen();
        Way(200, "DOOR_CLEARING_HUB2_1").Hidden().LeadsTo<ep8_hub2>().StandsOpen();
        Way(560, "DOOR_CLEARING_DFOREST3").LeadsTo<ep8_dForest3>().StandsOpen();
        Way(560, "DOOR_CLEARING_HUB2_2").Hidden().LeadsTo<ep8_hub2>().StandsOpen();
        Stand(2280, Curtained(200, 330)).LeadsTo<ep8_hforest>().StandsOpen();
        Hang(2176, 464, Ep8Forest.Page()).UsedFrom(2130, 740).Hotspot("INT_CLEARING_PAGE");
        Stand(1650, Curtained(190, 460), "DOOR_CLEARING_TEMPLE").TakesTurns().Hidden().LeadsTo<ep8_temple>().StandsOpen();
        Group("WAY_BLOCKED_CLEARING", Stand(1650, Ep8Temple.Folded(), "INT_TEMPLE_STRUCK").Hotspot()).Hidden();

        // the area lies across the whole floor, before the shadow can be reached
        var looks = Noticing.Between(Pose.SittingOnFloor, Pose.SittingOnFloor with { Lean = -4, Nod = -10, NearHand = new(116, 0) }, pose =>
            People.Varaza.Draw(pose).Silhouette()
        );
        var shadow = At(1450, 750, looks[0], "INT_CLEARING_SHADOW").Flat().Flip();
        shadow.Hotspot(new QEV_interactive_inspect_Component { SENTENCE = "CLEARING_SHADOW_1" });
        shadow.Notices(shadow, looks);
        var meeting = new ep8_clearing_shadow_trigger_Component
        {
            InspectPhrase1 = "CLEARING_SHADOW_1",
            InspectPhrase2 = "CLEARING_SHADOW_2",
            FlagToSetAsTrue = "VARAZA_SHADE_2_DONE",
            FlashbackToLoad = "ep8_f3Awakening",
            FadeColor = Color.Black,
            Cutscene_Waypoint = Point(1180, 750),
            ShadowObjetct = shadow,
        };
        Group("VARAZA_SHADOW", shadow, Area("TRG_SHADOW_CLEARING", 1000, 140, meeting));
        Spawn<ep8_f3Awakening>(1230, 730);

        Blackout("black_bg").NotSaved();
        Runs(new ep8_room_Clearing_Component { SpawnPoints = Spawns });
    }

    ObjectBuilder Way(float x, string name) => Stand(x, Ep8Forest.Bower(), name).TakesTurns();

    void PaintNight()
    {
        Heavens(1500, 620, .12f, .9f, stars: 70);
        foreach (var (x, y) in new[] { (980, 220), (1080, 110), (1150, 290), (2100, 160) })
            Paste(x, y, Ep8Rigging.Flown(new Cut().Flame.Shape("0,26 7,8 25,8 11,-4 16,-22 0,-11 -16,-22 -11,-4 -25,8 -7,8")), .4f);
        for (var x = 760; x < 2200; x += 130)
            Paste(x, 656, Ep8Forest.Tree(), .5f, .34f + x % 3 * .06f);
        Fog(540, 690, .6f);
        LayBoards(.66f);
        Gleam(1500, 740, 1300, 240, .9f);
        foreach (var (x, size, tone) in new[] { (720, 1, .18f), (380, 1.3f, .1f), (30, 1.5f, .04f), (2400, 1.45f, .04f) })
            Paste(x, 672, Ep8Forest.Tree(), tone, size);
        Paste(1650, 868, Ep8Rigging.Footlights(7), .02f);
    }
}
