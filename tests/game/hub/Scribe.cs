namespace Lantern.Tests;

/// <summary>A process of its own that does nothing but save a long record, until it is killed.</summary>
static class Scribe
{
    const string Record = "EP9.json";

    static readonly string words = new('x', 2000);

    public const int Flags = 3000;

    static void Main(string[] arguments)
    {
        var files = House.Open(new Machine(arguments[0])).Machine.Files;
        var hub = GameManager.Instance;
        hub.Initialize();
        while (!hub.Ready)
            World.Current.Frame();
        var (one, other) = (Write("one"), Write("other"));
        Console.WriteLine("saving");
        while (true)
        {
            Save(one);
            Save(other);
        }

        string Write(string which)
        {
            for (var flag = 0; flag < Flags; flag++)
                hub.Flags.SetFlagString($"FLAG_{flag}", which + words);
            hub.Savegame.SaveEpisode("EP9");
            return files.ReadText(Record)!;
        }

        void Save(string text)
        {
            files.WriteText(Record, text);
            files.Finish();
        }
    }
}
