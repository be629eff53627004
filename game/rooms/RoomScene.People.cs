namespace Lantern.Rooms;

// Who is in the room when it opens.
public abstract partial class RoomScene
{
    /// <summary>A character: graphs call him by the name of his template, and can walk and turn him.</summary>
    protected ObjectBuilder Person(float x, float y, CharacterTemplate who, Facing to = Facing.Right, Pose? pose = null, string name = "")
    {
        var person = PutFigure(x, y, who, to, pose, name);
        person.Who!.Dress(person, to);
        return person;
    }

    /// <summary>Looks and moves like that person, but is no character: graphs play his movements as the states of an object.</summary>
    protected ObjectBuilder Bystander(float x, float y, CharacterTemplate who, Facing to = Facing.Right, Pose? pose = null, string name = "")
    {
        var bystander = PutFigure(x, y, who, to, pose, name);
        bystander.Who!.LendLooks(bystander, to);
        return bystander;
    }

    /// <summary>Hidden until a graph shows it in the player's place for one of these movements.</summary>
    protected ObjectBuilder Double(float x, float y, CharacterTemplate who, string name, Facing to = Facing.Right, params ReadOnlySpan<Move> moves) =>
        Bystander(x, y, who.Knowing(moves), to, name: name).Flat().Hidden().NotSaved();

    /// <summary>Shows nothing itself; graphs lend its movements to the player, who then looks as that person does.</summary>
    protected void Lender(string name, CharacterTemplate of) => Point(0, 0, name).NotSaved().With(new Animator { Controller = of.Repertoire });

    /// <summary>Whoever is played can be looked at himself. Written first, so that he hides nothing that he stands before.</summary>
    protected ObjectBuilder Himself(string character, string name)
    {
        var (foot, size) = (Scene.Near, Picture.SizeAt(Scene.Near));
        var himself = Spot(
            $"{960 - 40 * size},{foot - Figure.Tall * size} {960 + 40 * size},{foot - Figure.Tall * size} {960 + 40 * size},{foot} {960 - 40 * size},{foot}"
        );
        return himself.Hotspot(name).WithoutWalking().With(new FollowsPerson { CharacterName = character });
    }

    ObjectBuilder PutFigure(float x, float y, CharacterTemplate who, Facing to, Pose? pose, string name)
    {
        var figure = At(x, y, who.Figure.Draw(pose ?? Pose.Idle, away: to is Facing.AwayRight or Facing.AwayLeft), name);
        figure.Prop!.IsPerson = true;
        figure.Prop.Flip = to is Facing.Left or Facing.AwayLeft;
        figure.Who = pose is { } idle ? who.Knowing(new Move("Idle", 1, idle)) : who;
        return figure;
    }

    /// <summary>The names by which conversations call those who are here.</summary>
    internal HashSet<string> Speakers { get; } = [];
}
