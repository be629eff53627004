/*
 * Builds a walk of 3700 from the reader's back cloth, under hung scenery, into the fog. Build lays
 * the far layers first, then floor, cloth and border, and then what the player can use. Three
 * trigger areas along the way show a sentence, hide it, and end the room. The text and the three
 * veils are made here, but it is the triggers that animate them by name, so names and states must
 * match.
 */
namespace Lantern.Rooms;

/// <summary>Behind the back cloth, on which the reader's shadow sits as tall as a house; then under all the places of the story, hung up in the fog.</summary>
public sealed class ep8_fogPath : Ep8Film
{
    /// <summary>
    /// Height of the floor line, on which the set pieces stand; the walkable strip begins a little
    /// below it.
    /// </summary>
    const int Foot = 730;

    protected override void Build()
    {
        (Mood, Width) = (Ep8BackstageMoods.GoldenFog, 3700);
        Depth(Foot, far: .56f, near: .66f, tone: .06f);
        (Glare, Haze) = (0, .03f);
        Heavens(2150, 600, .3f, .96f);
        Scenery([(1150, 640), (1420, 430), (1660, 620), (1900, 330), (2240, 600), (2540, 500)], .52f, .5f);
        Fog(380, 800, .9f);
        Parallax(.4f);
        Paving(Ground.Boards, $"-40,{Foot} 3740,{Foot} 3740,1080 -40,1080", .66f, .3f);
        Gleam(3200, 720, 1700, 500, .9f);
        // The four hotspots further down lie over these pieces in the same order, so a piece and
        // its spot have to be moved together.
        Scenery([(2140, 420), (2480, 400), (2800, 440), (3300, 380)], .1f, .86f);
        BackCloth();
        Border();
        Walk = "90,744 3660,744 3660,835 90,835";
        Himself("Zizuvuraz", "INT_DOCTOR");
        Spot("2004,120 2342,120 2342,430 2004,430").Hotspot("INT_HUNG_MANOR").WithoutWalking();
        Spot("2430,120 2530,120 2530,410 2430,410").Hotspot("INT_HUNG_LIGHTHOUSE").WithoutWalking();
        Spot("2766,150 2961,150 2961,450 2766,450").Hotspot("INT_HUNG_CHURCH").WithoutWalking();
        Spot("3000,60 3500,60 3500,390 3000,390").Hotspot("INT_HUNG_SHIP").WithoutWalking();

        // the sentence is out of sight before he reaches the last area, which fades it once more
        var words = Text(1310, 220, 52, "FT_FOGPATH").NotSaved().Fades("FadeIn", 1.5f, 0, 1).Fades("FadeOut", 1.5f, 1, 0);
        // Reached in the order 620, 1900, 2980 by a player who walks right from the spawn at 220.
        Area("TRG_FOGPATH_ENTER", 620, 120, new ep8_fogpath_trigger_enter_Component { FT_FOGPATH = words, FT_SENTENCE = "FOGPATH_SENTENCE" }).NotSaved();
        Area("TRG_FOGPATH_EXIT", 1900, 120, new ep8_fogpath_trigger_exit_Component()).NotSaved();
        Area("TRG_FOGPATH_END", 2980, 160, new ep8_fogpath_trigger_end_Component { EndWP = Point(3500, 780) }).NotSaved();

        Veil("GFX_FOGPATH_FOG-FINAL1", 3250, 640, Ep8Backstage.FogBank(900));
        Veil("GFX_FOGPATH_FOG-FINAL2", 2700, 780, Ep8Backstage.FogBank(1100));
        // With its box of 2200 by 1120 it reaches from 1640 to 3840 and from -20 to 1100: more
        // than the last 1920 of the room, whose middle is 2740.
        Veil("GFX_FOGPATH_FOG-FULL", 2740, 540, new Cut().Pale.Box(-1100, -560, 2200, 1120)).OverAll();
        Particles(2400, 400, Weather.Motes(1900, 700));
        Spawn<ep8_chapterTitle>(220, 780);
        Runs(new ep8_room_fogpath_Component { SpawnPoints = Spawns });
    }

    /// <summary>
    /// Hangs one piece of scenery at each place, taken by index from the start of the list, so
    /// there may be no more places than pieces. Even ones tilt by -4 and odd ones by 4, so that
    /// they don't hang alike.
    /// </summary>
    void Scenery((int X, int Y)[] places, float tone, float size)
    {
        var scenery = Ep8Backstage.StruckScenery();
        foreach (var (i, (x, y)) in places.Index())
            Paste(x, y, Ep8Rigging.Flown(new Cut().Put(scenery[i], turn: i % 2 * 8 - 4), 60, 1400), tone, size);
    }

    void BackCloth()
    {
        // Centred at 410 and half of Foot, with its own coordinates and mood, so the gilding stays
        // on the cloth.
        Inset(410, Foot / 2f, 0, $"0,0 800,0 820,{Foot} 0,{Foot}", () =>
        {
            Mood = Ep8BackstageMoods.Gilding;
            Mass(.62f, $"-9,-9 830,-9 830,{Foot} -9,{Foot}", low: .96f);
            Gleam(420, 400, 900, 800, .8f);
            // At 2.7 times its size and set at 1270, far below the cloth's lower edge of 730, so
            // only the upper part of the reader falls on it.
            Paste(570, 1270, People.Varaza.Draw(Pose.Reading with { NearHand = new(92, -20), Holds = Held.Book }).Silhouette(), .5f, 2.7f).Flip();
            for (var seam = 130; seam < 800; seam += 200)
                Shadow($"{seam},0 {seam + 4},0 {seam + 4},{Foot} {seam},{Foot}", .25f);
        });
        Ray($"0,{Foot} 830,{Foot} 1260,1080 0,1080", .6f, 0, warm: true);
        Spot("380,90 680,90 680,480 380,480").UsedFrom(240, 790).Hotspot("INT_FOGPATH_READER");
    }

    /// <summary>Black, so that the sentence can be read on it.</summary>
    void Border()
    {
        Mass(.03f, "760,-9 1900,-9 1880,330 ~1740,380 1600,336 ~1460,386 1320,338 ~1180,386 1040,336 ~900,380 780,330", low: .14f);
        Paste(850, Foot + 6, Ep8Rigging.PinRail(3, 620), .03f, .66f);
        foreach (var (x, drop) in new[] { (1180, 30), (1740, 70) })
            Paste(x, 360, Ep8Rigging.Sandbag(drop), .03f, .7f);
        Paste(1480, Foot + 4, Ep8Rigging.Framing(200, 290).Leaning(.08f).Put(Ep8Rigging.Brace(220, 90), 116), .3f);
        // Six lanterns, at 1100, 1540 and so on to 3300, each pasted over its own gleam.
        for (var x = 1100; x < 3700; x += 440)
        {
            Gleam(x, Foot + 10, 340, 130, .7f, warm: true);
            Paste(x, Foot + 8, Items.Lantern().Unlit(), .04f, .56f);
        }
    }

    /// <summary>
    /// The size undoes the scale that the picture has at Foot, so a veil's measures are those of
    /// the room. It starts at opacity 0, and the end trigger brings it up.
    /// </summary>
    ObjectBuilder Veil(string name, float x, float y, Cut look)
    {
        var veil = Hang(x, y, look, name).Size(1 / Picture.SizeAt(Foot)).OverPeople().NotSaved();
        veil.Prop!.Opacity = 0;
        return veil;
    }
}
