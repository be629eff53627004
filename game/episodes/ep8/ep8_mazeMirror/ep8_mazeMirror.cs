namespace Lantern.Rooms;

/// <summary>The maze behind the mirror: the piano lies in pieces, and after the melody the long-limbed shadow stands in its place.</summary>
public sealed class ep8_mazeMirror : Ep8MazeSet
{
    const float Wreck = Length - PianoPlace;

    protected override void Build()
    {
        Mood = Moods.Velvet;
        var set = Set();
        Mirrored();

        set.Way.LeadsTo<ep8_beachMirror>().StandsOpen();
        set.Hedge.Hotspot("INT_MIRRORED_HEDGE");
        Stand(Wreck, Piano().Tipped(14), "INT_BROKEN_PIANO").Hotspot("INT_BROKEN_PIANO");
        At(Wreck + 260, 750, Ep8Finds.PianoKey().Fallen(), "INT_PIANOKEY").Flat().PickUp("INV_PIANOKEY", "PIANOKEY_TAKEN");

        // the area lies between the way in and the shadow, with the shadow in view
        var spider = Stand(Wreck, Ep8Shades.Spider().Sized(1.4f), "GFX_SPIDER_SHADOW").Hidden();
        spider.Hotspot("INT_SPIDER_SHADOW", new ep8_mazeMirror_touch_spider_shade_Component());
        var meeting = new ep8_mazeMirror_shadow_trigger_Component { Cutscene_Waypoint = Point(Wreck + 400, 720), ShadowObjetct = spider };
        Area("TRG_SHADOW_MAZEMIRROR", Wreck + 620, 100, meeting).Hidden();

        Blackout("black_bg").NotSaved();
        Runs(new ep8_room_mazeMirror_Component { SpawnPoints = Spawns });
    }
}
