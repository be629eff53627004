/*
 * Answers an inspection with one of two thoughts, chosen by a flag; when the flag is set, the
 * secret and its achievement follow once the thought is done.
 */
namespace Lantern.Graphs;

/// <summary>He knows whose they are if he has brought the necklace home.</summary>
public sealed class ep6_maze_bones_inspect : Graph
{
    [Names(Named.Thought, Needed = true)]
    public string SENTENCE = "";

    [Names(Named.Thought, Needed = true)]
    public string SENTENCE_NECKLACE_GIVEN = "";
    public bool DoLookAt;

    public ep6_maze_bones_inspect() => OnInspect(Look);

    async Chain Look()
    {
        if (DoLookAt)
            LookAtObject(Self);
        // Read once, so that the sentence and the reward go by the same answer.
        var knowsHer = FlagBoolCheck("CHANGE_SKULL_DESCRIPTION");
        await ThinkInCutscene(knowsHer ? SENTENCE_NECKLACE_GIVEN : SENTENCE);
        if (knowsHer)
        {
            StatBoolSet("SECRET_04", true);
            AchGrant(AchievementIds.ACHIEVEMENT_04);
        }
        InspectDone();
    }
}
