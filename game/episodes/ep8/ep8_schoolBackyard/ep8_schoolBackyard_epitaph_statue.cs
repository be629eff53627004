namespace Lantern.Graphs;

public sealed class ep8_schoolBackyard_epitaph_statue : EpitaphGraph
{
    [Names(Named.Floating, Needed = true)]
    public string Epitafh_Text = "";

    protected override void ShowWords() => _ = ShowFloatingText(Floating_Text_, Epitafh_Text, 9999);

    protected override void HideWords() => HideFloatingText(Floating_Text_);
}
