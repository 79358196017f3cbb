namespace Engine;

/// <summary>Draws of which some come more often than others.</summary>
public static class Chance
{
    extension(Random random)
    {
        /// <summary>One of them, each as likely as its weight says. What weighs nothing never comes.</summary>
        public T Draw<T>(IReadOnlyList<T> rows, Func<T, int> weightOf)
        {
            int[] weights = [.. rows.Select(row => Math.Max(weightOf(row), 0))];
            int left = random.Next(weights.Sum());
            for (int i = 0; i < weights.Length; i++)
                if ((left -= weights[i]) < 0) return rows[i];
            throw new InvalidOperationException("There is nothing that could be drawn.");
        }
    }
}
