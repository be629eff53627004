namespace Lantern;

/// <summary>A frame with a way back, which looks as the machine's players know it.</summary>
public abstract class MenuFrame : UIFrame
{
    public Label? BackButtonText { get; set; }
    public Button? BackButton { get; set; }
    public Label Title { get; set; } = null!;

    // Its three looks, of which one is there.
    public SceneObject backButton { get; set; } = null!;
    public SceneObject backButtonPs4 { get; set; } = null!;
    public SceneObject backButtonOtherConsoles { get; set; } = null!;

    public bool shown { get; protected set; }

    protected static LocaleManager Locale => GameManager.Instance.Locazalization;

    public abstract void BackButton_Click();

    protected void checkBackButtons() => BackButtons.Choose(backButton, backButtonPs4, backButtonOtherConsoles);

    /// <summary>It hears the way back from now on.</summary>
    protected void Open()
    {
        Group.Show(true);
        shown = true;
        foreach (var button in Object.GetAllBelow<Button>())
            button.Deselect();
        EscapeWatcher.Install(BackButton_Click);
    }

    protected void Close()
    {
        Group.Show(false);
        shown = false;
        EscapeWatcher.Remove();
    }
}
