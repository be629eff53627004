using System.Numerics;

namespace Lantern;

/// <summary>Restricts what the player can do, for as long as a puzzle lasts.</summary>
public interface LogicManagerFilter
{
    /// <summary>Whether he may use what he has tapped.</summary>
    bool ApplyFilter(Behaviour obj);

    /// <summary>Whether he may walk there.</summary>
    bool CanMove(Vector3 destination);
}
