namespace Lantern.Graphs;

/// <summary>The porter looks up from his ledger.</summary>
public sealed class house_porter : Graph
{
    public house_porter() => OnCustomEvent("PORTER_LOOKS_UP", LookUp);

    async Chain LookUp()
    {
        await PlayCharacterAnimation("Porter", DontKnow, backToIdle: true);
        DialogResume();
    }
}
