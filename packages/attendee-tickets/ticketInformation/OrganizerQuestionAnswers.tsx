/*
 * Folds the answers to an organizer's questions away behind a link. An animated height needs a
 * number, so an invisible copy of the content is laid out first and measured. That height then
 * drives `expand`, while `collapse` returns to 0.
 */
import { useT } from 'attendee-common';
import { Icon, icons, Text, VStack } from 'pellucine';
import { useState } from 'react';
import { Animated, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import type { ClientAnswer } from '../data/orders/ClientOrder';
import { LinkButton } from '../screenFrame/LinkButton';

interface Props {
  answers: readonly ClientAnswer[];
}

/** A panel of answers that opens to the height of its content. */
export function OrganizerQuestionAnswers({ answers }: Props) {
  const t = useT();
  const [isExpanded, setExpanded] = useState(false);
  // 0 stands for "not measured yet" and keeps the invisible copy mounted.
  const [contentHeight, setContentHeight] = useState(0);
  // The initializer makes the animated value once; a new one in each render would lose the running
  // animation.
  const [panelHeight] = useState(() => new Animated.Value(0));
  const [linkOpacity] = useState(() => new Animated.Value(1));

  /** Once is enough; the panel may be open before that. */
  function measure({ nativeEvent }: LayoutChangeEvent) {
    const { height } = nativeEvent.layout;
    // The panel's content and the invisible copy both report here, and the first positive height
    // wins. Reports of 0, 180 and 90 leave 180.
    if (contentHeight > 0 || height <= 0) return;
    setContentHeight(height);
    // An `expand` before the measurement has animated towards 0, so the height is set directly
    // here.
    if (isExpanded) panelHeight.setValue(height);
  }

  function expand() {
    setExpanded(true);
    // Both start together, and the link is gone after 100 ms while the panel still grows.
    Animated.parallel([move(panelHeight, contentHeight, 300), move(linkOpacity, 0, 100)]).start();
  }

  function collapse() {
    setExpanded(false);
    // One after the other: the link comes back only when the panel has shut, 400 ms in all.
    Animated.sequence([move(panelHeight, 0, 300), move(linkOpacity, 1, 100)]).start();
  }

  // One element used in two places, in the panel and in the copy that is measured, so both have
  // the same layout.
  const content = (
    <View testID="answers-content" onLayout={measure}>
      <QuestionAnswers answers={answers} />
      <LinkButton
        icon={<Icon as={icons.custom.ActionRemoveCircle} style={styles.icon} />}
        text={t('Collapse organizer question answers', {
          _context: 'Button text to collapse organizer question answers section',
        })}
        onPress={collapse}
      />
    </View>
  );
  // Touches and screen readers follow `isExpanded` at once and don't wait for the animation.
  return (
    <View>
      <Animated.View
        style={{ opacity: linkOpacity }}
        pointerEvents={isExpanded ? 'none' : 'auto'}
        aria-hidden={isExpanded}
      >
        <LinkButton
          icon={<Icon as={icons.custom.ActionAddCircle} style={styles.icon} />}
          text={t('View organizer question answers', {
            _context: 'Button text to view organizer question answers section',
          })}
          onPress={expand}
        />
      </Animated.View>
      <Animated.View
        testID="answers"
        style={[styles.panel, { height: panelHeight }]}
        aria-hidden={!isExpanded}
      >
        {content}
      </Animated.View>
      {contentHeight === 0 && (
        <View style={styles.measured} pointerEvents="none" aria-hidden>
          {content}
        </View>
      )}
    </View>
  );
}

const QuestionAnswers = ({ answers }: Props) => (
  <VStack space="md" alignItems="flex-start">
    {answers.map(({ questionId, question, answer }) => (
      <VStack key={questionId}>
        <Text>{question}</Text>
        <Text fontFamily="$light">{answer}</Text>
      </VStack>
    ))}
  </VStack>
);

/** By script: the native driver moves no heights. */
const move = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, { toValue, duration, useNativeDriver: false });

const styles = StyleSheet.create({
  icon: { transform: [{ scale: 0.8 }] },
  panel: { overflow: 'hidden' },
  measured: { position: 'absolute', left: 0, right: 0, opacity: 0 },
});
