/*
 * Goes through the rooms in a fixed cycle and gathers frame times, the dark time of each change
 * and the memory after each round. Update passes each new frame's time to Note, then has GoOn load
 * the next room or sends the player across this one. visits counts the rooms asked for and changes
 * those arrived at, so a new room is asked for when the two are equal. Report needs a finished
 * Run, since Max and Average throw on empty lists.
 */
using System.Diagnostics;
using Lantern;
using Lantern.Commands;
using Lantern.Desktop;
using Lantern.Platform;
using Microsoft.Xna.Framework;

/// <summary>A window that goes from room to room, walks across each, and notes how smoothly that goes and what stays behind.</summary>
sealed class RoomTourBench(int rounds) : LanternWindow(() => RoomLauncher.Open(rooms[^1], new()))
{
    const float Stay = 2.5f;

    /// <summary>
    /// Neighbours must differ, the last and the first too, since Note sees a change by the scene's
    /// name.
    /// </summary>
    static readonly string[] rooms = ["ep1_livingRoom", "ep1_kitchen", "ep1_backyard", "ep1_baseFloorCorridor", "ep1_servantsRoom", "ep1_bedroom", "ep1_hall"];

    readonly Stopwatch clock = Stopwatch.StartNew();
    readonly List<double> frames = [];
    readonly List<double> changes = [];
    readonly List<long> megabytes = [];
    int visits;
    int frame;
    float came;
    string room = "";

    public string Report =>
        $"{frames.Count(milliseconds => milliseconds > 34)} of {frames.Count} frames late, the longest {frames.Max():0} ms; "
        + $"{changes.Average():0} ms in the dark; {string.Join(", ", megabytes)} MB";

    protected override void Update(GameTime time)
    {
        base.Update(time);
        if (World!.FrameCount == frame)
            return;
        frame = World.FrameCount;
        Note(clock.Elapsed.TotalMilliseconds);
        clock.Restart();
        if (World.RealTime - came > Stay && visits == changes.Count)
            GoOn();
        else if (World.RealTime - came > .5f && World.Find<CharacterPlayerController>()?.Get<PathAgent>() is { HasPath: false, IsLive: true } legs)
            legs.Get<CharacterMovement>()!.SetDestination(legs.Object.Position.X < 0 ? 20 : -8, -2);
    }

    /// <summary>A room's first moments are black.</summary>
    void Note(double milliseconds)
    {
        if (room != World!.ActiveScene)
        {
            (room, came) = (World.ActiveScene, World.RealTime);
            if (visits > 0)
                changes.Add(0);
        }
        if (visits == 0)
            return;
        if (World.RealTime - came > .1f)
            frames.Add(milliseconds);
        else
            changes[^1] += milliseconds;
    }

    void GoOn()
    {
        // With four rounds this is read after 7, 14, 21 and 28 visits, each time in ep1_hall, so
        // the numbers can be compared.
        if (visits > 0 && visits % rooms.Length == 0)
            megabytes.Add(Environment.WorkingSet / 1_000_000);
        if (megabytes.Count == rounds)
            Exit();
        else
            GameManager.Instance.LoadRoom(rooms[visits++ % rooms.Length], true);
    }
}
