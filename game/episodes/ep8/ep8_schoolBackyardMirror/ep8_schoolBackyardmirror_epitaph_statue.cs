namespace Lantern.Graphs;

public sealed class ep8_schoolBackyardmirror_epitaph_statue : EpitaphGraph
{
    [Names(Named.Title, Needed = true)]
    public string Epitafh_Text = "";

    protected override void ShowWords() => _ = ShowTextLabel(Floating_Text_, Epitafh_Text);

    protected override void HideWords() => _ = HideTextLabel(Floating_Text_, 0);
}
