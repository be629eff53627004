/*
 * Logs the player in to the cloud store and answers questions from playerData, the last copy
 * fetched. Login runs from LoginToPlayFab to Enter, which asks for the data and starts the
 * controller's wait. Updates go to the store alone; once confirmed, the data is fetched again, and
 * Take replaces the copy. The savegame manager's messages pass through Split and end as values on
 * GameManager's Savegame. Errors are logged with a line that says what was tried.
 */
namespace Lantern;

/// <summary>Keeps the records of the web build in the cloud. It answers at once, from a copy of what the cloud holds.</summary>
public sealed class PlayFabManager : Behaviour
{
    /// <summary>
    /// Stands for a key that the copy lacks, so a stored value of "empty" would count as missing
    /// too.
    /// </summary>
    const string Empty = "empty";

    IReadOnlyDictionary<string, string> playerData = new Dictionary<string, string>();

    public JumpAndPlayFabController? controller { get; set; }
    public string PlayFabId { get; private set; } = "";

    public bool PlayFabLoggedIn
    {
        get;
        private set
        {
            // Each setting to true starts the wait, even if it was true before; the controller's
            // lock keeps the scene from loading twice.
            if (value)
                controller?.StartToWait();
            field = value;
        }
    }

    static ICloudStore Store => World.Current.Machine.CloudStore;

    static SavegameManager Savegame => GameManager.Instance.Savegame;

    public void LoginToPlayFab(string userId)
    {
        Log.Information($"logging in with Jump ID: {userId}");
        Store.LogIn(userId, Enter, Complain("Error logging in player with Jump User ID:"));
    }

    public void GetPlayerData() => Store.GetData(PlayFabId, Take, Complain("Got error retrieving user data"));

    public string GetDataValueForKey(string key) => playerData.GetValueOrDefault(key, Empty);

    // Messages of the savegame manager, with a key and more behind it.

    public void UpdatePlayerData(string keyAndValue)
    {
        var (key, value) = Split(keyAndValue);
        UpdatePlayerData(key, value);
    }

    /// <summary>
    /// The copy is untouched here, so GetDataValueForKey gives the old value until the fetch after
    /// Confirm has come back.
    /// </summary>
    public void UpdatePlayerData(string key, string value) => Store.Update(key, value, Confirm, Complain("Got error setting user data"));

    public void GetDataValueForKeyFromEngine(string keyAndKind)
    {
        var (key, kind) = Split(keyAndKind);
        GetDataValueForKeyFromEngine(key, kind);
    }

    public void GetDataValueForKeyFromEngine(string key, string type)
    {
        var value = GetDataValueForKey(key);
        switch (type)
        {
            case "savegame":
                // Leaves PlayFabDataExists as it was, so for a savegame the caller asks
                // DataValueForKeyExistsFromEngine itself. The other three kinds go on to set it,
                // and an unknown kind changes nothing.
                Savegame.SavegameData = value;
                return;
            case "options":
                Savegame.OptionsData = value;
                break;
            case "stats":
                Savegame.StatsData = value;
                break;
            case "locale":
                Savegame.LocaleData = value;
                break;
            default:
                return;
        }
        DataValueForKeyExistsFromEngine(key);
    }

    public void DataValueForKeyExistsFromEngine(string key)
    {
        Savegame.PlayFabDataExists = GetDataValueForKey(key) != Empty;
        Log.Information($"Data for key: {key} {(Savegame.PlayFabDataExists ? "exists" : "doesn't exist")}.");
    }

    /// <summary>
    /// Cuts at the first semicolon only, so values may hold more: "slot;a;b" gives "slot" and
    /// "a;b". A message without one is all key, with an empty value.
    /// </summary>
    static (string Key, string Value) Split(string message) => message.Split(';', 2) is [var key, var value] ? (key, value) : (message, "");

    static Action<string> Complain(string what) =>
        error =>
        {
            Log.Error(what);
            Log.Error(error);
        };

    void Enter((string PlayerId, bool IsNew) account)
    {
        // The id must be set before GetPlayerData, which sends it along.
        PlayFabId = account.PlayerId;
        Log.Information($"got PlayFabId: {PlayFabId}");
        Log.Information(account.IsNew ? "(new account)" : "(existing account)");
        GetPlayerData();
        PlayFabLoggedIn = true;
    }

    void Take(IReadOnlyDictionary<string, string> data)
    {
        Log.Information("Got user data");
        // An empty answer leaves the earlier copy in place.
        if (data.Count == 0)
            Log.Information("No user data available");
        else
            playerData = data;
        foreach (var (key, value) in data)
            Log.Information($"PayFabData: {key} = {value}");
    }

    void Confirm()
    {
        Log.Information("Successfully updated user data");
        if (GameManager.SAVINGICON_ENABLED)
            World.Current.Find<SavingIconLogic>()?.SavingFinished = true;
        GetPlayerData();
    }
}
