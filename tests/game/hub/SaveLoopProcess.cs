namespace Lantern.Tests;

/// <summary>Does nothing but save a long record, until it is killed.</summary>
static class SaveLoopProcess
{
    const string Record = "EP9.json";

    static readonly string words = new('x', 2000);

    public const int Flags = 3000;

    public static void Save(string folder)
    {
        var files = GameBootstrap.Open(new Machine(folder)).Machine.Files;
        var hub = GameManager.Instance;
        hub.Initialize();
        while (!hub.Ready)
            World.Current.Frame();
        var (one, other) = (Write("one"), Write("other"));
        Console.WriteLine("saving");
        while (true)
        {
            Keep(one);
            Keep(other);
        }

        string Write(string which)
        {
            for (var flag = 0; flag < Flags; flag++)
                hub.Flags.SetFlagString($"FLAG_{flag}", which + words);
            hub.Savegame.SaveEpisode("EP9");
            return files.ReadText(Record)!;
        }

        void Keep(string text)
        {
            files.WriteText(Record, text);
            files.Finish();
        }
    }
}
