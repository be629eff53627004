namespace Lantern.Graphs;

/// <summary>A heading and twelve slides, which begin after so many seconds.</summary>
public abstract class ThirteenSlideCycle(float delay) : CreditsCycle
{
    public required SceneObject Slide0;
    public required SceneObject Slide1;
    public required SceneObject Slide2;
    public required SceneObject Slide3;
    public required SceneObject Slide4;
    public required SceneObject Slide5;
    public required SceneObject Slide6;
    public required SceneObject Slide7;
    public required SceneObject Slide8;
    public required SceneObject Slide9;
    public required SceneObject Slide10;
    public required SceneObject Slide11;
    public required SceneObject Slide12;

    protected override Chain Run() => Cycle(delay, Slide0, Slide1, Slide2, Slide3, Slide4, Slide5, Slide6, Slide7, Slide8, Slide9, Slide10, Slide11, Slide12);
}
