namespace Lantern.Rooms;

/// <summary>The playwright presents his three sets, one at a time in the dark dock, and then himself. Only the recap leads here.</summary>
public sealed class ep8_coldOpen : Ep8DockSet
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        DarkDock();
        Exhibit(1, HouseSet);
        Exhibit(2, SeaSet).Hidden();
        Exhibit(3, ForestSet).Hidden();
        Exhibit(4, Author).Hidden();
        Point(960, 1000).Speaks("Playwright", Regulars.Playwright.Voice);
        Runs(new ep8_room_coldOpen_Component());
    }

    ObjectBuilder Exhibit(int number, Action<int> paint) => PictureGroup($"GFX_COLDOPEN{number}", () => paint(960), new(300, 0, 1620, 900)).NotSaved();

    void Author(int x)
    {
        Ray($"{x - 40},0 {x + 40},0 {x + 300},800 {x - 300},800", .9f, .8f, warm: true);
        Paste(x, 790, Trunk(), .03f, 1.3f);
        Paste(x, 654, People.Playwright.Draw(Ep8Playwright.Declaiming), .02f, 1.5f);
    }
}
