/*
 * Runs the slides as a SlideRecap with "ep6_coldOpen" and loops "PREVIOUSLY" as their song.
 */
namespace Lantern.Graphs;

public sealed class ep6_previously() : SlideRecap("ep6_coldOpen")
{
    protected override void StartSong() => PlaySong("PREVIOUSLY", loop: true);
}
