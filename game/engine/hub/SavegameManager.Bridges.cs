using System.Runtime.CompilerServices;

namespace Lantern;

// On consoles and on the web, something outside the game keeps its records. It is told by messages, and answers by setting what is public here.
public sealed partial class SavegameManager
{
    const string Empty = "empty";
    const string Damaged = ".damaged";

    /// <summary>What the bridge has just handed over, when it could not be read.</summary>
    string? unreadable;

    public bool PlayFabDataExists { get; set; }
    public bool PS4DataExists { get; set; }
    public bool SwitchDataExists { get; set; }
    public bool XboxOneDataExists { get; set; }

    public string SavegameData
    {
        get;
        set => Take(out field, value, ReadEpisode);
    } = "";

    public string StatsData
    {
        get;
        set => Take(out field, value, deserializeStats);
    } = "";

    public string OptionsData
    {
        get;
        set => Take(out field, value, deserializeOptions);
    } = "";

    public string LocaleData
    {
        get;
        set => Take(out field, value, deserializeLocale);
    } = "";

    /// <summary>None where the game keeps its records itself.</summary>
    Bridge? Host =>
        Machine.Platform switch
        {
            Machine.Platforms.Web => new("JumpPlugin", "PlayFabManager", "PlayFab account", () => PlayFabDataExists),
            Machine.Platforms.PS4 => new("PS4Manager", "SonySavegameManager", "PS4", () => PS4DataExists),
            Machine.Platforms.Switch => new("SwitchManager", "NintendoSavegameManager", "Switch", () => SwitchDataExists),
            Machine.Platforms.XboxOne => new("XboxOneManager", "MicrosoftSavegameManager", "XboxOne", () => XboxOneDataExists),
            _ => null,
        };

    /// <summary>False when nothing is kept, or nothing that can be read: that is set aside, before the next save takes its place.</summary>
    bool LoadOver(Bridge host, string key, string kind)
    {
        unreadable = null;
        var exists = host.Load(key, kind);
        if (unreadable is not { } text)
            return exists;
        host.Keep(key + Damaged, text);
        Machine.Files.HasFailedToRead = true;
        return false;
    }

    void Take(out string data, string given, Func<string, Action> read, [CallerMemberName] string name = "")
    {
        data = given == Empty ? "" : given;
        if (data == "")
            return;
        try
        {
            read(data)();
        }
        catch (Exception exception)
        {
            Log.Error($"{name} can't be read: {exception.Message}");
            unreadable = data;
        }
    }

    sealed record Bridge(string Object, string Component, string Place, Func<bool> Exists)
    {
        public bool Has(string key)
        {
            Tell("DataValueForKeyExistsFromEngine", key);
            return Exists();
        }

        public void Keep(string key, string text) => Tell("UpdatePlayerData", $"{key};{text}");

        /// <summary>The record has been handed over, and applied, when this returns.</summary>
        public bool Load(string key, string kind)
        {
            Tell("GetDataValueForKeyFromEngine", $"{key};{kind}");
            return Exists();
        }

        void Tell(string message, string argument)
        {
            var host = World.Current.Find(Object);
            if (host == null || !host.Behaviours.Any(behaviour => behaviour.GetType().Name == Component))
                Log.Error($"{Object} has no {Component}: {message} is lost");
            else
                host.Send(message, argument);
        }
    }
}
