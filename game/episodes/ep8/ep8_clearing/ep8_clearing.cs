namespace Lantern.Rooms;

/// <summary>A clearing before a painted temple, with Varaza's second shadow at its steps.</summary>
public sealed class ep8_clearing : ForestRoom
{
    protected override void Build()
    {
        PaintForest(2500, 90);
        PictureGroup("GFX_CLEARING_BACKGROUND_WITH_TEMPLE", () => Paste(1650, 620, Arcade(700, 600), .3f));
        PictureGroup("GFX_CLEARING_BACKGROUND_WITHOUT_TEMPLE", () => Paste(1650, 620, Ladder(), .3f)).Hidden();

        // two ways back, which lead to the scene dock once the shadow has been met
        Way(200, "DOOR_CLEARING_DFOREST2").LeadsTo<ep8_dForest2>().StandsOpen();
        Way(200, "DOOR_CLEARING_HUB2_1").Hidden().LeadsTo<ep8_hub2>().StandsOpen();
        Way(560, "DOOR_CLEARING_DFOREST3").LeadsTo<ep8_dForest3>().StandsOpen();
        Way(560, "DOOR_CLEARING_HUB2_2").Hidden().LeadsTo<ep8_hub2>().StandsOpen();
        Stand(2280, Curtained(240, 330)).LeadsTo<ep8_hforest>().StandsOpen();
        Stand(1650, OpenArch(), "DOOR_CLEARING_TEMPLE").TakesTurns().Hidden().LeadsTo<ep8_temple>().StandsOpen();
        Group("WAY_BLOCKED_CLEARING", Stand(1650, Canvases(), "INT_TEMPLE_STRUCK").Hotspot()).Hidden();

        // the area lies across the whole floor, before the shadow can be reached
        var shadow = At(1450, 720, People.Varaza.Draw(Pose.SittingOnFloor).Silhouette(), "INT_CLEARING_SHADOW").Flat().Flip();
        shadow.Hotspot(new QEV_interactive_inspect_Component { SENTENCE = "CLEARING_SHADOW_1" });
        var meeting = new ep8_clearing_shadow_trigger_Component
        {
            InspectPhrase1 = "CLEARING_SHADOW_1",
            InspectPhrase2 = "CLEARING_SHADOW_2",
            FlagToSetAsTrue = "VARAZA_SHADE_2_DONE",
            FlashbackToLoad = "ep8_f3Awakening",
            FadeColor = Color.Black,
            Cutscene_Waypoint = Point(1230, 730),
            ShadowObjetct = shadow,
        };
        Group("VARAZA_SHADOW", shadow, Area("TRG_SHADOW_CLEARING", 1000, 140, meeting));
        Spawn<ep8_f3Awakening>(1230, 730);

        Blackout("black_bg").NotSaved();
        Runs(new ep8_room_Clearing_Component { SpawnPoints = Spawns });
    }

    ObjectBuilder Way(float x, string name) => Stand(x, Lancet(220, 500), name).TakesTurns();
}
