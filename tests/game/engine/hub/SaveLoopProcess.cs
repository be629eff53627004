/*
 * Gives a test a process that can be killed while it writes. QueueWrites fills the write queue and
 * then sleeps, while Save overwrites one large record without end. Each prints a word when it is
 * ready, which tells the outside that the process may now be ended.
 */
namespace Lantern.Tests;

/// <summary>Saves in a process of its own, until that is ended from outside.</summary>
static class SaveLoopProcess
{
    const string Record = "EP9.json";

    static readonly string words = new('x', 2000);

    public const int Flags = 3000;

    public const int Queued = 300;

    /// <summary>Has more waiting than the disk takes in a moment.</summary>
    public static void QueueWrites(string folder)
    {
        var files = Machine.OfPlayer(folder).Files;
        for (var i = 0; i < Queued; i++)
            files.WriteText($"{i}.json", words);
        Console.WriteLine("queued");
        // Keeps the process alive without further work, so that it ends when it is killed and not
        // by returning.
        Thread.Sleep(Timeout.Infinite);
    }

    public static void Save(string folder)
    {
        var files = GameBootstrap.Open(new Machine(folder)).Machine.Files;
        var hub = GameManager.Instance;
        hub.Initialize();
        // The hub gets ready over several frames, and flags are set after that.
        while (!hub.Ready)
            World.Current.Frame();
        // Both texts are made before the loop, so the loop does nothing but write. Each holds 3000
        // flags of over 2000 characters, about six million in all, which makes a write long enough
        // to be interrupted.
        var (one, other) = (Write("one"), Write("other"));
        Console.WriteLine("saving");
        while (true)
        {
            Keep(one);
            Keep(other);
        }

        string Write(string which)
        {
            // The same flag names are used both times, so the second text replaces every value of
            // the first and the two records differ in each flag.
            for (var flag = 0; flag < Flags; flag++)
                hub.Flags.SetFlagString($"FLAG_{flag}", which + words);
            hub.Savegame.SaveEpisode("EP9");
            return files.ReadText(Record)!;
        }

        void Keep(string text)
        {
            files.WriteText(Record, text);
            // Finish follows each write, so the two texts do not pile up in the queue.
            files.Finish();
        }
    }
}
