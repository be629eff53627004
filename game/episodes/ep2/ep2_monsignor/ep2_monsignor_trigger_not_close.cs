using System.Numerics;

namespace Lantern.Graphs;

/// <summary>While he listens, the least step gives the player away.</summary>
public sealed class ep2_monsignor_trigger_not_close : MonsignorsWatch
{
    const float StillSquared = 1e-10f;

    Vector3 stoodAt;

    public ep2_monsignor_trigger_not_close() => OnTrigger(enter: _ => NotePlace(), inside: _ => Listen());

    static Vector3 Place => GetCharacter("Varaza")?.Position ?? default;

    async Chain NotePlace() => stoodAt = Place;

    Chain Listen()
    {
        if (IsCaught || Vector3.DistanceSquared(Place, stoodAt) < StillSquared)
            return Chain.Done;
        // a last step that has already begun a pick-up or a thought: the talk would cut that off
        if (GameManager.Instance.Logic.CustceneEnabled)
            return NotePlace();
        DisableObject(Self);
        return Catch();
    }
}
