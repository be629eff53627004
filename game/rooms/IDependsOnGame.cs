namespace Lantern.Rooms;

/// <summary>
/// A plan that asks the game what to build. It is built at the moment of the visit, on the game's thread; all others are built on another
/// thread while the room before them fades out.
/// </summary>
public interface IDependsOnGame;
