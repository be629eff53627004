namespace Lantern;

/// <summary>A menu whose pages can be turned with the game controller.</summary>
public interface ICarousel
{
    void SwapToPrev();
    void SwapToNext();
}
