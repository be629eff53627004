/*
 * Builds the corridor in both its states at once: the whole tapestry with the short carpet, and,
 * hidden, the cut one with the dormitory door and the longer carpet. ep2_combo_cutter_tapestry
 * later switches between them by name, so the names must agree in both places. ClothFalls prepares
 * the animation that covers the change, and the room's component is started last.
 */
namespace Lantern.Rooms;

/// <summary>Along the moonlit whitewash the shadows of boys file to bed, ever taller, past their empty pegs and into a red Flood that breathes.</summary>
public sealed class ep2_firstFloorCorridor : Ep2UpperCorridor
{
    protected override void Build()
    {
        Mood = Moods.Velvet;
        Furnish(whitewash: .82f);
        Paste(1300, 805, Ep2Attic.Runner(1500), .2f);
        Bedtime();
        Spill(StairsX, Foot);
        LitWay<ep2_hall>(StairsX, Foot, Ways.Lancet(200, 520));
        DoorTo<ep2_nunsBedroom>(SistersX, Foot, open => Ep2Lobby.GlazedDoor(open).Accent.Box(-5, 584, 10, 70).Box(-22, 622, 44, 10), new(SistersX - 100, 720));
        DoorTo<ep2_bathroom>(BathroomX, Foot, Ep2Attic.BathroomDoor, new(BathroomX - 100, 720));
        Hang(PegsX, 270, Ep2Attic.ThirtyPegs()).UsedFrom(PegsX + 100, 810).Hotspot("INT_CORRIDOR_PEGS");

        var tapestry = Stand(DormitoryX, Ep2Attic.Tapestry(), "secret-room-closed").UsedFrom(DormitoryX - 290, 730);
        // The cloth breathes from 1 to 1.012 of its size at 2.5 s and back to 1 at 5 s, where the
        // loop closes without a jump.
        Always(5, tapestry.Cue.Grows(time => 1.006f - .006f * MathF.Cos(time * MathF.Tau / 5)));
        tapestry.Hotspot("INT_TAPESTRY");
        // The cutter is not among these, since combining it is answered by
        // ep2_combo_cutter_tapestry through the same CMB_TAPESTRY name.
        tapestry.AcceptsItems(
            "CMB_TAPESTRY",
            ("INV_RAZOR", "RAZOR_ON_TAPESTRY"),
            ("INV_NAILTOOL", "NAILTOOL_ON_TAPESTRY"),
            ("INV_MIRRORPIECE", "MIRRORPIECE_ON_TAPESTRY"),
            ("INV_TIDELOG", "TIDELOG_ON_TAPESTRY"),
            ("INV_ROCK", "ROCK_ON_TAPESTRY"),
            ("INV_MONSIGNORKEY", "KEY_ON_TAPESTRY")
        );
        // This query is lazy: the slits are hung when it is spread into During below. Going
        // through it a second time would hang another pair.
        var slits = new[] { (X: -176, Y: 330, At: .85f), (X: -158, Y: 610, At: 1.7f) }.Select(slit =>
            Hang(DormitoryX + slit.X, slit.Y, Ep2Attic.Slit()).Cue.Seen(slit.At, 3, .12f)
        );
        // Each cutting sound starts .05 s ahead of its slit, at .8 and 1.65 against .85 and 1.7;
        // move them in pairs.
        During("CutsTapestry", 3, [.. slits]).Sounds("CutsTapestry", .8f, "FX_CLOTH_CUT").Sounds("CutsTapestry", 1.65f, "FX_CLOTH_CUT");
        // Hidden until the tapestry is cut. The component decides where it leads: to the memory
        // the first time, to the bedroom afterwards.
        Stand(DormitoryX, Ep2Attic.DormitoryDoor(), "DOOR_FIRSTFLOORCORRIDOR_STUDENTSBEDROOM")
            .Hidden()
            .LeadsTo<ep2_studentsBedroom>(null, new ep2_firts_floor_corridor_door_to_students_bedroom_open_logic_Component())
            .StandsOpen();
        Stand(DormitoryX, Ep2Attic.CutTapestry(), "secret-room-open").Hidden();
        ClothFalls();

        // the runner, and then the runner with the fallen cloth at its end
        Carpet("trigger_steps_carpet1", 1300, 1500);
        // Both carpets start at 550 (1300 - 750 and 1620 - 1070), but this one reaches 2690
        // instead of 2050. Only one should be enabled at a time, as both set the step sound.
        Carpet("trigger_steps_carpet2", 1620, 2140).Hidden();

        Flash();
        Runs(new ep2_room_firstFloorCorridor_Component { Spawpoints = Spawns });
    }

    /// <summary>What the cutter has freed slides down out of its frame, to where the heap lies.</summary>
    void ClothFalls()
    {
        const float Hangs = .25f;
        const float Lies = 1.05f;
        // Dividing by 11 rather than 12 makes the last of the twelve pictures the fully fallen
        // one.
        Cut[] looks = [.. Enumerable.Range(0, 12).Select(step => Ep2Attic.FallingCloth(step / 11f))];
        var cloth = Stand(DormitoryX, looks[0]).Cue;
        // Picture and position follow the same Fallen value, so they stay in step: at .65 s it is
        // .25, which gives picture 2 and a shift of 50 across and 5 down.
        cloth.Looks(time => looks[(int)(11 * Fallen(time))]).Goes(time => new(DormitoryX + 200 * Fallen(time), Foot + 20 * Fallen(time)));
        // The cloth disappears at 1.15 s, a tenth of a second after it has landed.
        Point(DormitoryX, 0, "GFX_FALLING_CLOTH").NotSaved().State("Falls", 2, [cloth.Fades(time => time < Lies + .1f ? 1 : 0)]);
        // Clamped to 0 before Hangs and 1 after Lies, which keeps the picture index within 0 to
        // 11; squaring makes the fall start slowly.
        static float Fallen(float time) => MathF.Pow(Math.Clamp((time - Hangs) / (Lies - Hangs), 0, 1), 2);
    }

    void Bedtime()
    {
        foreach (var (i, x) in new[] { 390, 470, 555, 900, 1005, 1420, 1570, 1730, 1900 }.Index())
        {
            // Size grows with x, from about .62 at 390 to 1.11 at 1900.
            var size = .5f + x * .00032f;
            Shadow(x, Foot, Ep2Attic.BoyWithCandle(nodding: i % 3 == 1), size, size, lean: .06f, depth: .72f);
        }
        Spot("1380,360 1960,320 1960,660 1380,660").UsedFrom(1400, 790).Hotspot("INT_BOYS_SHADOWS");
        Murk(1500, 520, 2000, .6f);
        Outside(Moods.Plush, () => Gleam(DormitoryX, 740, 900, 200, .6f));
    }

    /// <summary>
    /// FloorMaterial is read while the area is being built, so it must already hold the corridor's
    /// own floor; that is what the steps return to on leaving the carpet.
    /// </summary>
    ObjectBuilder Carpet(string name, float x, float width) =>
        Area(name, x, 775, width, 64, new QEV_change_floor_steps_Component { FLOOR_MATERIAL_IN = "FS_CARPET", FLOOR_MATERIAL_OUT = FloorMaterial })
            .TriggeredBy("Feet");
}
