namespace Lantern.Graphs;

public sealed class ep6_guestRoom_suitcase_react : PhotographGraph
{
    protected override void Afterwards()
    {
        DisableObject("SUITCASE");
        EnableObject("SUITCASE_EMPTY");
    }
}
