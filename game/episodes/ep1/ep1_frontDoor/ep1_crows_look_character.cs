using System.Numerics;

namespace Lantern.Graphs;

/// <summary>A crow that turns its back while somebody walks past and the inspector is nowhere to be seen.</summary>
public sealed class ep1_crows_look_character : Graph
{
    public ep1_crows_look_character() =>
        Listen<StdTrigger2D>(area => area.WhileInsideTrigger += Turn, area => area.WhileInsideTrigger -= Turn, on: () => GetObjectByName("CrowsLookCollider"));

    void Turn(object sender, EventArgs args)
    {
        var place = GetCharacter("Varaza")?.Position ?? Vector3.Zero;
        if (place == Vector3.Zero)
            Self.Rotation = new Vector3(0, 180, 0);
    }
}
