/*
 * Changes the volume in FLAG_NAME by Step, up or down as ADD says, holds it between 0 and Most,
 * and puts the knob where the new volume belongs.
 */
using System.Numerics;

namespace Lantern.Graphs;

/// <summary>Moves a volume by one step, one way, and its knob with it.</summary>
public sealed class KO2_options_slider : Graph
{
    const float Step = 10,
        Most = 100,
        Middle = 50;
    const float KnobPerCent = 3.3f;

    public string FLAG_NAME = "";
    public bool ADD;
    public SceneObject? Slider_to_move;

    public KO2_options_slider() => OnReact(Move);

    /// <summary>
    /// Middle lies at 0: a volume of 50 gives 0, 100 gives 165 and 0 gives -165, the two ends of
    /// the line in general_options.
    /// </summary>
    public static Vector3 PlaceOf(float volume) => new((volume - Middle) * KnobPerCent, 0, 0);

    async Chain Move()
    {
        var volume = Math.Clamp(FlagNumberGet(FLAG_NAME) + (ADD ? Step : -Step), 0, Most);
        FlagNumberSet(FLAG_NAME, volume);
        Slider_to_move.OrNull()?.LocalPosition = PlaceOf(volume);
        ReactDone();
    }
}
