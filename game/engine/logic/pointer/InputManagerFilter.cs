namespace Lantern;

/// <summary>Restricts what lies within the player's reach; asked only while he reaches no farther than his arm.</summary>
public interface InputManagerFilter
{
    bool ApplyFilter(Behaviour obj);
}
