namespace Lantern.Tests;

// Conversations.
public sealed partial class Robot
{
    /// <summary>Something is to be said, and nothing goes on before.</summary>
    public bool MustAnswer => HasChoice;

    /// <summary>Reads on to each choice, and gives the answer in which these words stand.</summary>
    public void Say(params string[] answers)
    {
        foreach (var words in answers)
        {
            Next(words);
            Await(() => HasChoice || IsSteady, "something to say");
            if (!HasChoice)
                throw new Stuck("nobody waits for an answer");
            var fitting = AnswersWith(words);
            if (fitting.Length != 1)
                throw new Stuck($"{fitting.Length} of the answers fit: {Eyes.Choices}");
            Answer(fitting[0]);
        }
    }

    /// <summary>By its place, counted from 1: for tests of the frame, where the words don't matter.</summary>
    public void Say(int number)
    {
        Next($"{number}");
        Await(static () => HasChoice, "something to say");
        Answer(Eyes.Answers[number - 1].Button);
    }

    /// <summary>An answer with these words is offered now.</summary>
    public bool CanSay(string words) => HasChoice && AnswersWith(words).Length > 0;

    static Button[] AnswersWith(string words) =>
        [.. Eyes.Answers.Where(answer => answer.Text.Contains(words, StringComparison.OrdinalIgnoreCase)).Select(answer => answer.Button)];

    void Answer(Button answer)
    {
        Await(() => Eyes.CanPress(answer), "an answer that can be pressed", reads: false, seconds: 3);
        (isSaved, actedIn) = (false, Game.CurrentRoom);
        hand.Press(answer);
    }

    /// <summary>A choice that no step has reckoned with.</summary>
    void AnswerUnprepared(string awaited)
    {
        if (Restlessness is not { } random)
            throw new Stuck($"it waits for {awaited}, but has to say something: {Eyes.Choices}");
        var answers = Eyes.Answers;
        Answer(answers[random.Next(answers.Length)].Button);
    }
}
