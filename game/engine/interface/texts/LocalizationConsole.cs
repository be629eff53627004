/*
 * Shows the latest lookups as lines in a scroll view, the newest on top. Start builds the lines,
 * and the Listen routine then waits for the game, subscribes to lookups, hides the view and
 * watches the key. Lookups are recorded while it is hidden too.
 */
namespace Lantern;

/// <summary>For those who build the game: the texts that were looked up last. F10 shows it.</summary>
public sealed class LocalizationConsole : Behaviour
{
    Label[] txtLines = [];
    ScrollView scroll = null!;
    bool enabled;

    public int numLines { get; set; } = 1;

    static LocaleManager? Locale => GameManager.Instance.Locazalization;

    protected override void Start()
    {
        scroll = Get<ScrollView>()!;
        var first = scroll.Content!.Object.Children[0];
        // At least one line, whatever numLines says, since the handler writes to the first.
        txtLines = new Label[Math.Max(1, numLines)];
        for (var i = 0; i < txtLines.Length; i++)
        {
            // The first child serves as line and as pattern for the others.
            var line = i == 0 ? first : World.Current.Copy(first, first.Position, first.Rotation, scroll.Content.Object);
            line.LocalScale = first.LocalScale;
            txtLines[i] = line.Get<Label>()!;
            txtLines[i].Text = "";
        }
        StartRoutine(Listen());
    }

    protected override void OnDestroy() => Locale?.OnLocalizeTerm -= Locazalization_OnLocalizeTerm;

    IEnumerator<Wait?> Listen()
    {
        while (!GameManager.Instance.Ready)
            yield return Wait.Frame;
        Locale!.OnLocalizeTerm += Locazalization_OnLocalizeTerm;
        enableChildren(false);
        while (true)
        {
            if (World.Current.Devices.Keys.WentUp(Key.F10))
                enableChildren(!enabled);
            yield return Wait.Frame;
        }
    }

    void enableChildren(bool flag)
    {
        enabled = flag;
        Get<Image>()?.Enabled = flag;
        Object.Children.FirstOrDefault()?.Active = flag;
    }

    void Locazalization_OnLocalizeTerm(string term, string? package, bool localized)
    {
        // From the last line upwards, so that each text is copied before it is overwritten: a, b,
        // c becomes new, a, b.
        for (var i = txtLines.Length - 1; i > 0; i--)
            txtLines[i].Text = txtLines[i - 1].Text;
        txtLines[0].Text = localized ? $"ID: {term}, PKG:{package}" : $"ID: {term} NOT FOUND, ROOM:{GameManager.Instance.CurrentRoomName}";
    }
}
