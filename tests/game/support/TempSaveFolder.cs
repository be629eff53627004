namespace Lantern.Tests;

/// <summary>A folder of the player's own, for one test.</summary>
public sealed class TempSaveFolder : IDisposable
{
    readonly List<Machine> machines = [];

    public string Folder { get; } = Directory.CreateTempSubdirectory("lantern-").FullName;

    static GameManager Hub => GameManager.Instance;

    /// <summary>A new run of the game on this folder, up to where a room could be entered.</summary>
    public void Start(
        string setup = "episodes=EP9,EP10",
        Machine.Platforms platform = default,
        IGameService? service = null,
        ICloudStore? cloud = null,
        Action? prepare = null
    )
    {
        TestWorld.Clear();
        Finish();
        var machine = new Machine(Folder) { Platform = platform, GameFolder = Folder };
        if (service != null)
            machine = new(Folder) { GameService = service };
        if (cloud != null)
            machine = new(Folder) { CloudStore = cloud, Platform = Machine.Platforms.Web };
        machines.Add(machine);
        GameBootstrap.Open(machine).Resources["setup"] = setup;
        World.Current.Scenes.Add("ep9_common", () => []).Add("ep10_common", () => []);
        World.Current.Templates.Add("EP9Inventory", BuildCatalog);
        prepare?.Invoke();
        Hub.Initialize();
        TestWorld.Run(() => Hub.Ready);
    }

    public string Read(string file)
    {
        Finish();
        return File.ReadAllText(Path.Combine(Folder, file));
    }

    public void Write(string file, string text)
    {
        Finish();
        Directory.CreateDirectory(Path.GetDirectoryName(Path.Combine(Folder, file))!);
        File.WriteAllText(Path.Combine(Folder, file), text);
    }

    public void Dispose()
    {
        Finish();
        Directory.Delete(Folder, recursive: true);
    }

    static SceneObject BuildCatalog()
    {
        var catalog = new SceneObject("catalog");
        catalog.Add(new InventoryCatalog());
        foreach (var name in new[] { "INV_LENS", "INV_ROPE" })
        {
            var item = new SceneObject(name);
            item.Add(new IndexableItem());
            item.Add(new InventoryItem());
            item.SetParent(catalog);
        }
        return catalog;
    }

    void Finish() => machines.ForEach(machine => machine.Files.Finish());
}
